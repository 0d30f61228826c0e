import { isColor } from '@/components/tokens/isColor'
import { RemoteConfig } from '@/core/config/RemoteConfig'
import { Journey } from '@/core/config/journeys'
import { aspectRatioMap } from '@/core/utils/vocabulary'
import type { BannerWidget } from '@/shop/mastheads/records'

/** What the plain masthead shows between its toolbar and its search bar. */
export type Banner = {
  /** Fills the masthead. */
  background?: string
  /** Pages to swipe through. */
  images: string[]
  /** Width divided by height. */
  aspectRatio: number
  backgroundColor?: string
}

type ConfiguredBanner = {
  isRCBannerEnabled?: boolean
  backgroundImage?: string
  widgetItems?: { image?: string }[]
  type?: string
  backgroundColor?: string
}

const ratioOf = (type?: string) =>
  (aspectRatioMap as Record<string, number | undefined>)[type ?? ''] ?? aspectRatioMap.thin1

const given = (addresses: (string | undefined)[]) => addresses.filter((address) => address !== undefined)

function configuredBanner(journey?: string): Banner | undefined {
  const { rtc_banner_data, rmlp_banner_data } = RemoteConfig.getRecord(RemoteConfig.keys.test_config) ?? {}
  const banner: ConfiguredBanner | undefined = journey === Journey.RTC ? rtc_banner_data : rmlp_banner_data
  const images = given((banner?.widgetItems ?? []).map(({ image }) => image))
  if (!banner?.isRCBannerEnabled || (!banner.backgroundImage && images.length === 0)) return
  return {
    background: banner.backgroundImage,
    images,
    aspectRatio: ratioOf(banner.type),
    backgroundColor: isColor(banner.backgroundColor) ? banner.backgroundColor : undefined,
  }
}

/** The answer's own banners, or else those of remote configuration. */
export function bannerOf(widget: BannerWidget | undefined, journey?: string): Banner | undefined {
  const images = given((widget?.widgetMappings ?? []).map(({ appImage }) => appImage))
  return images.length > 0 ? { images, aspectRatio: ratioOf(widget?.layoutName) } : configuredBanner(journey)
}
