import { Services } from '@/core/requests/services'

const origins = JSON.stringify(
  Object.fromEntries(Object.values(Services).map((key) => [key, `/grocer/${key}`])),
)

/** The pages in the browser ask the pretend grocer, whichever environment they are opened in. */
export const previewEnvironment = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
  EXPO_PUBLIC_ORIGINS_PRODUCTION: origins,
  EXPO_PUBLIC_ORIGINS_QA: origins,
  EXPO_PUBLIC_ORIGINS_DEV2: origins,
  EXPO_PUBLIC_RECAPTCHA_KEY: 'preview-site-key',
  EXPO_PUBLIC_RECAPTCHA_SCRIPT: '/launcher/humanCheck.js',
  EXPO_PUBLIC_REPORT_ADDRESS: '',
  EXPO_PUBLIC_FOLDER: 'preview/document',
}
