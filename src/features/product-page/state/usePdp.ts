import { useReducer } from 'react'
import { useLatest } from '@/core/requests/useLatest'
import { saysAnything } from '@/core/utils/parsing'
import { useRenewed } from '@/core/utils/useRenewed'
import { PdpActions } from '@/shop/product/PdpActions'
import type { PdpDetailsResponse, WidgetsMap } from '../data/records'

async function loadProduct({ productId }: { productId: string }) {
  const { data }: PdpDetailsResponse = await PdpActions.getpdpdata({ productId })
  const { widgets, orvantaDetails } = data
  if (widgets.length > 0 && !saysAnything(widgets.map(({ value }) => value)))
    throw new Error('The service knows nothing of the product')
  const widgetsMap: WidgetsMap = Object.fromEntries(widgets.map(({ type, value }) => [type, value]))
  return { widgets, widgetsMap, orvantaDetails }
}

const nothing: Partial<Awaited<ReturnType<typeof loadProduct>>> = {}

/** All that the service knows of one product. After a failure that is nothing, whatever was loaded before. */
export function usePdp({ productId }: { productId: string }) {
  const [attempt, retry] = useReducer((attempts: number) => attempts + 1, 0)
  const request = useRenewed(
    () => ({ productId, attempt }),
    (current) => current.productId === productId && current.attempt === attempt,
  )
  const { result, isLoading, hasFailed } = useLatest(request, loadProduct)
  const { widgets, widgetsMap = {}, orvantaDetails } = (!isLoading && !hasFailed && result) || nothing
  const apiState = isLoading ? 'loading' : hasFailed ? 'error' : 'success'
  return { apiState, widgets, widgetsMap, orvantaDetails, retry } as const
}
