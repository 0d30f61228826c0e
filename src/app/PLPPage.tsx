import type { ComponentProps } from 'react'
import { useRemoteConfig } from '@/core/config/RemoteConfig'
import { PlpContainer } from '@/features/product-listing/PlpContainer'
import { VLP } from '@/features/section-list/VLP'
import { listingSwitches, opensVariantListing } from './whichListing'

type Props = ComponentProps<typeof VLP> & ComponentProps<typeof PlpContainer>

/** The route "ProductListing": a listing in sections for what has one, and the classic listing for all else. */
export function PLPPage({ route }: Props) {
  const isVariantListing = useRemoteConfig(listingSwitches, (valueOf) =>
    opensVariantListing(route.params ?? {}, valueOf),
  )
  return isVariantListing ? <VLP route={route} /> : <PlpContainer route={route} />
}
