import { objectToQueryString } from '@/core/requests/queryString'
import { awaitResult, noAnswer, requestResult, type Result } from '@/core/requests/requestResult'
import { isPlainObject } from '@/core/utils/isPlainObject'
import { saysAnything } from '@/core/utils/parsing'
import type { HistoryShipmentItem, ShipmentHistoryPage } from './records'

export const PAGE_SIZE = 70

type Kind = 'Ongoing' | 'Past'

export const EndPoints = {
  orderHistory: (customerKey: string | undefined, shipmentType: Kind, limit: number, page: number) =>
    `/bff/api/v1/orders/shipments/history/${encodeURIComponent(String(customerKey))}` +
    `?${objectToQueryString({ page, limit, shipmentType })}`,
  reorder: '/checkout/v2/reorder',
}

/** One page of the customer's shipments, newest first. Pages count from 0. */
export async function fetchOrderHistory(
  customerKey: string | undefined,
  shipmentType: Kind,
  limit = PAGE_SIZE,
  page = 0,
): Promise<Result<ShipmentHistoryPage>> {
  const path = EndPoints.orderHistory(customerKey, shipmentType, limit, page)
  const result = await requestResult<{ data?: ShipmentHistoryPage }>({ service: 'PostOrderBFF', path })
  if (result.status === 'error') return result
  // Without a record only a word of success says that there are no orders.
  const isSuccess = Object.values(result.data).some((word) => /^success$/i.test(String(word)))
  const { data = isSuccess ? {} : undefined } = result.data
  const { shipments = [] } = data ?? {}
  const isRecord =
    isPlainObject(data) && Array.isArray(shipments) && (shipments.length === 0 || saysAnything(shipments))
  return isRecord ? { status: 'success', data } : noAnswer
}

/** Puts products of an earlier order into the cart. */
export const reOrderAllItems = (source: string, items: HistoryShipmentItem[]) =>
  awaitResult<{ statusCode?: number; statusMessage?: string }>({
    service: 'Cart',
    method: 'POST',
    path: EndPoints.reorder,
    body: {
      source,
      products: items.map(({ productId, productQuantity }) => ({
        product_id: productId,
        quantity: productQuantity,
      })),
    },
  })

/** Whether the cart says that it took them. */
export const isReordered = (answer: Result<{ statusCode?: number; statusMessage?: string }>) =>
  answer.status === 'success' &&
  answer.data.statusCode === 200 &&
  answer.data.statusMessage?.toLowerCase() === 'success'
