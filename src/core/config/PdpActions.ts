import { stringToBoolean } from '../utils/parsing'
import { RemoteConfig } from './RemoteConfig'

/** What the shop's remote configuration says about the product page. */
export const PdpActions = {
  /** Whether products may open in these pages. Else they open in the host's. */
  shouldShowRNPdp: () => stringToBoolean(RemoteConfig.getValueInSync(RemoteConfig.keys.is_rn_pdp_enabled)),
}
