import { BASE_URLS, Services } from '../src/core/requests/services'

type App = { updates?: { url?: string; codeSigningCertificate?: string }; runtimeVersion?: unknown }

/** What keeps a release from being built: without it, it would show no page, or run code that anybody has sent. */
export function whatIsMissing({ updates, runtimeVersion }: App, addresses = BASE_URLS.Production) {
  const missing: string[] = []
  const services = Object.values(Services).filter((service) => !addresses[service])
  if (services.length > 0)
    missing.push(
      `EXPO_PUBLIC_ORIGINS_PRODUCTION has no address for ${services.join(', ')}: see .env.example.`,
    )
  if (updates?.url && !updates.codeSigningCertificate)
    missing.push(
      'app.json has "updates.url" but no "updates.codeSigningCertificate": updates would run unchecked.',
    )
  if (updates?.url && !runtimeVersion)
    missing.push(
      'app.json has "updates.url" but no "runtimeVersion": no update could say which apps it fits.',
    )
  return missing
}
