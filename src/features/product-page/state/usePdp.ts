import { queryOptions, useQuery } from '@tanstack/react-query'
import { useOpening } from '@/core/requests/usePageQuery'
import { saysAnything } from '@/core/utils/parsing'
import { PdpActions } from '@/shop/product/PdpActions'
import type { PdpDetailsResponse, WidgetsMap } from '../data/records'

async function loadProduct(productId: string) {
  const { data }: PdpDetailsResponse = await PdpActions.getpdpdata({ productId })
  const { widgets, orvantaDetails } = data ?? {}
  if (!widgets || (widgets.length > 0 && !saysAnything(widgets.map(({ value }) => value))))
    throw new Error('The service knows nothing of the product')
  const widgetsMap: WidgetsMap = Object.fromEntries(widgets.map(({ type, value }) => [type, value]))
  return { widgets, widgetsMap, orvantaDetails }
}

export const productQuery = (productId: string, opening: string) =>
  queryOptions({
    queryKey: ['GET_PRODUCT', productId, opening],
    queryFn: () => loadProduct(productId),
    // Its price and delivery may be others the next time.
    gcTime: 0,
  })

/** All that the service knows of one product. */
export function usePdp({ productId }: { productId: string }) {
  const { data, isPending, refetch } = useQuery(productQuery(productId, useOpening()))
  const { widgets, widgetsMap = {}, orvantaDetails } = data ?? {}
  const apiState = data ? 'success' : isPending ? 'loading' : 'error'
  return { apiState, widgets, widgetsMap, orvantaDetails, retry: () => void refetch() } as const
}
