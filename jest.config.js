module.exports = {
  preset: 'jest-expo/android',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: [
    'react-native-gesture-handler/jestSetup',
    './tests/setup/settings.js',
    './tests/setup/storage.js',
    './tests/setup/webView.js',
  ],
  setupFilesAfterEnv: ['./tests/setup/host.ts', './tests/setup/queries.tsx'],
  testMatch: ['<rootDir>/{src,preview,release}/**/*.test.{ts,tsx}'],
}
