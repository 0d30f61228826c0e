/*
 * Chooses one price block for a card. The Orvanta block wins when both switches are on, and the
 * switches themselves are not passed down.
 */
import { OrvantaPriceModule } from './member/OrvantaPriceModule'
import type { PriceBlockProps } from './CardControl'
import { PriceModuleWrapper } from './PriceModuleWrapper'
import { PricingMessage } from './PricingMessage'

type Props = PriceBlockProps & { shouldShowOrvantaIngress: boolean; shouldShowPricingMessaging: boolean }

export function PricingAndOrvantaComponent({
  shouldShowOrvantaIngress,
  shouldShowPricingMessaging,
  ...props
}: Props) {
  if (shouldShowOrvantaIngress) return <OrvantaPriceModule {...props} />
  return shouldShowPricingMessaging ? <PricingMessage {...props} /> : <PriceModuleWrapper {...props} />
}
