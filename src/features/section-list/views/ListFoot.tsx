import { EmptyListComponent } from '@/components/empty-list/EmptyListComponent'
import { Footer } from '@/components/footer/Footer'
import { screenHeight } from '@/core/utils/screen'
import { type FooterData, footerConfig } from '@/shop/listing/footer'

type Props = {
  hasProducts: boolean
  isFiltered: boolean
  /** The answer's own picture, and the one of remote configuration. */
  own?: FooterData
  configured?: FooterData
}

/** What follows the last product, or stands in for all of them. */
export function ListFoot({ hasProducts, isFiltered, own, configured }: Props) {
  if (hasProducts) return <Footer data={footerConfig(own, configured)} backgroundColor="$grey11" />
  const words = isFiltered
    ? { title: 'Sorry! No matches found', subtitle: 'Try again with other filters' }
    : {}
  return <EmptyListComponent height={screenHeight / 2} titleVariant="title5" {...words} />
}
