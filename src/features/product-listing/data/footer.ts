import type { FooterConfig } from '@/components/footer/Footer'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import type { FooterData, ListingResponse } from './records'

const configuredFooter = (): FooterData | undefined =>
  RemoteConfig.getRecord(RemoteConfig.keys.test_config)?.rmlp_footer_data

/** The picture that closes the listing: the answer's own, or else the one of remote configuration. */
export function footerConfig(response?: ListingResponse): FooterConfig | undefined {
  const own = response?.data?.rmlpFooterData
  const footer = own?.widget?.id && own.widget.image ? own : configuredFooter()
  return footer?.widget && { data: footer.widget, flag: footer.isFooterEnabled }
}
