import type { LaunchProperties } from '@/core/launch/LaunchProperties'
import { ScreenNames } from '@/core/navigation/ScreenNames'
import { usePage } from '@/framework/tracking/usePage'
import { CheckoutScreen } from './CheckoutScreen'

/** The route "cartPage". */
export function CheckoutPage(props: { route: { params?: Partial<LaunchProperties> } }) {
  const { renderScreen } = usePage({
    pageName: ScreenNames.cartPage,
    pageProps: props,
    decider: () => 'checkout',
    screenFactory: () => <CheckoutScreen />,
  })
  return renderScreen()
}
