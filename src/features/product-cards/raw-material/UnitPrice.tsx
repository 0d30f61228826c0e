import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { RMDetails } from '@/shop/product/records'
import { inRupees, toNumber } from '@/shop/price/rupees'

/** What a kilo costs, as far as it is known. */
export const UnitPrice = ({ pricingInfo }: Pick<RMDetails, 'pricingInfo'>) => (
  <PlainText style={[Typography.text2, Typography.textGrey]}>
    {pricingInfo?.infoText}{' '}
    {toNumber(pricingInfo?.price) !== 0 && (
      <PlainText style={Typography.title6}>{inRupees(pricingInfo?.price)}</PlainText>
    )}
    {!!pricingInfo?.unit && `/${pricingInfo.unit}`}
  </PlainText>
)
