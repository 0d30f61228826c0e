import type { PriceBlockProps } from './CardControl'
import { PriceModuleWrapper } from './PriceModuleWrapper'
import { PricingMessage } from './PricingMessage'

type Props = PriceBlockProps & { shouldShowPricingMessaging: boolean }

export function PricingAndOrvantaComponent({ shouldShowPricingMessaging, ...props }: Props) {
  return shouldShowPricingMessaging ? <PricingMessage {...props} /> : <PriceModuleWrapper {...props} />
}
