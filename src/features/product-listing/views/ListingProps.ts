import type { PlpParams } from '../data/records'
import type { useListingSwitches } from '../state/useListingSwitches'
import type { usePLPResponse } from '../state/usePLPResponse'

/** All that the views of the page are drawn from. */
export type ListingProps = {
  listing: ReturnType<typeof usePLPResponse>
  switches: ReturnType<typeof useListingSwitches>
  opened: PlpParams
}
