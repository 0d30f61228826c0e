import { type ComponentProps, useState } from 'react'
import { View } from 'react-native'
import { useRemoteConfig } from '@/core/config/RemoteConfig'
import { PlpContainer } from '@/features/product-listing/PlpContainer'
import { VLP } from '@/features/section-list/VLP'
import { listingSwitches, opensVariantListing } from './whichListing'

type Props = ComponentProps<typeof VLP> & ComponentProps<typeof PlpContainer>

/** The route "ProductListing": a listing in sections for what has one, and the classic listing for all else. */
export function PLPPage({ route }: Props) {
  const isMeant = useRemoteConfig(listingSwitches, (valueOf) =>
    opensVariantListing(route.params ?? {}, valueOf),
  )
  // Settings that come late change the page only until the customer has touched it.
  const [isKept, setIsKept] = useState<boolean>()
  const isVariantListing = isKept ?? isMeant
  return (
    <View style={{ flex: 1 }} onTouchStart={() => setIsKept(isVariantListing)}>
      {isVariantListing ? <VLP route={route} /> : <PlpContainer route={route} />}
    </View>
  )
}
