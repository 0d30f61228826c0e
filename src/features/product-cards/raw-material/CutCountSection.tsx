import { PlainText } from '@/components/text/PlainText'
import { Typography } from '@/components/tokens/Typography'
import type { RMDetails } from '@/shop/product/records'

/** How many cuts there are to choose from. */
export const CutCountSection = ({ availableVariations }: Pick<RMDetails, 'availableVariations'>) => (
  <PlainText style={Typography.title12}>
    <PlainText style={Typography.textGrey}>{availableVariations?.infoText}</PlainText>{' '}
    {availableVariations?.options}
  </PlainText>
)
