import { ErrorScreen } from '@/components/error-screen/ErrorScreen'
import { withoutNulls } from '@/core/utils/parsing'
import { readCategoryId } from '@/shop/categories/categoryTree'
import { useListingRegistration } from '@/shop/listing/useListingRegistration'
import type { PlpParams } from './data/records'
import { useListingEvents } from './state/useListingEvents'
import { useListingSwitches } from './state/useListingSwitches'
import { usePLPResponse } from './state/usePLPResponse'
import { PlpView } from './views/PlpView'

/** The route "ProductListing": the products of one category. */
export function PlpContainer({ route }: { route: { params?: PlpParams } }) {
  const opened: PlpParams = withoutNulls(route.params) ?? {}
  const switches = useListingSwitches()
  const listing = usePLPResponse(opened)
  useListingRegistration('listingpage', readCategoryId(opened.categoryId), listing.selectedCategoryId)
  useListingEvents(listing)

  // With categories to choose from, the failure takes the place of the products alone.
  if (listing.hasError && listing.categoryData.length === 0) return <ErrorScreen refetch={listing.reFetch} />
  return <PlpView listing={listing} switches={switches} opened={opened} />
}
