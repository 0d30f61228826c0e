import importX from 'eslint-plugin-import-x'
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'
import reactHooks from 'eslint-plugin-react-hooks'
import tseslint from 'typescript-eslint'

const pages = [
  './src/features/product-listing',
  './src/features/rm',
  './src/features/section-list',
  './src/features/product-page',
  './src/features/search',
  './src/features/orders',
  './src/framework/containers',
  './src/framework/items',
  './src/pages/wallet',
  './src/pages/home-bottom-sheet',
  './src/views',
]

/** The three pages of signing in share their services. */
const signIn = ['./src/pages/onboarding', './src/pages/loginpage', './src/pages/otp']

// From the ground up: a file may import from its own floor and from those below it.
const floors = [
  ['./src/core'],
  ['./src/components'],
  ['./src/framework/click-stream', './src/framework/tracking'],
  ['./src/shop'],
  ['./src/features/product-cards'],
  [...pages, ...signIn],
  ['./src/app'],
  ['./preview', './bench', './release'],
]

const onlyDownwards = floors.slice(0, -1).flatMap((floor, height) =>
  floor.map((target) => ({
    target,
    from: floors.slice(height + 1).flat(),
    message: 'Imports run downwards only: move what is shared to a lower floor.',
  })),
)

// The cart is one page with its coupon tray.
const cart = ['./src/framework/containers', './src/framework/items']

const pagesApart = [...pages.filter((page) => !cart.includes(page)).map((page) => [page]), cart, signIn].map(
  (page, _, all) => ({
    target: page,
    from: all.filter((other) => other !== page).flat(),
    message: 'No page imports another: open it by its route, or move what both need to the shop.',
  }),
)

export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo'] },
  ...tseslint.configs.recommended,
  reactHooks.configs.flat.recommended,
  {
    files: ['**/*.{ts,tsx,mjs}'],
    plugins: { 'import-x': importX },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver()],
      'import-x/parsers': { '@typescript-eslint/parser': ['.ts', '.tsx'] },
    },
    rules: {
      'import-x/no-restricted-paths': ['error', { zones: [...onlyDownwards, ...pagesApart] }],
      'import-x/no-cycle': 'error',
      'no-console': 'error',
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      'no-restricted-syntax': [
        'error',
        {
          selector: "MemberExpression[object.name='Platform'][property.name='OS']",
          message: 'The platform is a value of the host: ask `host.platform`.',
        },
        {
          selector: "MemberExpression[object.name='Animated'][property.name='Text']",
          message: 'Use `AnimatedText` or `AnimatedPlainText`: they cap the font scale.',
        },
        {
          selector: "JSXMemberExpression[object.name='Animated'][property.name='Text']",
          message: 'Use `AnimatedText` or `AnimatedPlainText`: they cap the font scale.',
        },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['src/components/text/PlainText.tsx', 'src/components/media/Picture*.tsx'],
    rules: {
      '@typescript-eslint/no-restricted-imports': [
        'error',
        ...['react-native', 'react-native-gesture-handler'].map((name) => ({
          name,
          importNames: ['Text', 'TextInput'],
          allowTypeImports: true,
          message:
            'Use `Text`, `PlainText` or `PlainTextInput` of src/components/text: they cap the font scale.',
        })),
        {
          name: 'expo-image',
          allowTypeImports: true,
          message: 'Use `Picture` of src/components/media: on iOS no other turns grey for what is sold out.',
        },
      ],
    },
  },
  {
    files: ['src/core/host/connectNative.ts'],
    rules: { 'no-restricted-syntax': 'off' },
  },
  { files: ['*.config.js'], rules: { '@typescript-eslint/no-require-imports': 'off', 'no-console': 'off' } },
  { files: ['tests/**', 'preview/**', 'bench/**'], rules: { 'no-console': 'off' } },
)
