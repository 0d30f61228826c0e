import { getPlatformValues } from '@/core/launch/PlatformValues'
import { stringToBoolean } from '@/core/utils/parsing'

/** Which listings the host app leaves to these pages. */
export const isHostSwitchOn = (name: 'isFnsV2Enabled' | 'isVLPEnabled' | 'isRNPLPEnabled') =>
  stringToBoolean(getPlatformValues().getValue(name))

export const isVariantListingOn = () => isHostSwitchOn('isFnsV2Enabled') && isHostSwitchOn('isVLPEnabled')
