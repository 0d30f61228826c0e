/*
 * Answers the order history of a customer, one record for each shipment. The handler selects and
 * sorts the orders, cuts out a page and only then turns that page into records, joining each line
 * with its product from the catalogue.
 */
import { productById } from '../../catalogue/products'
import { weightText } from '../../catalogue/records'
import { pictureUrl, signUrl } from '../../pictures/picture'
import type { Routes } from '../../types'
import { isPast, totalOf, type Line, type Order } from './order'
import { dayAndTime, tellingOf } from './texts'

/**
 * Name and price come from the catalogue as it is now, since a line keeps only id and quantity.
 * The product must still exist there.
 */
const historyItem = ({ productId, quantity }: Line) => {
  const product = productById.get(productId)!
  return {
    productId,
    productName: product.name,
    productImage: pictureUrl(product.drawing, productId),
    weightLabel: weightText(product.grams),
    price: product.price,
    productQuantity: quantity,
  }
}

/**
 * A slot is what makes an order a scheduled one; without it the label promises the minutes.
 */
const historyRecord = (order: Order) => {
  const { status, display } = tellingOf(order)
  return {
    shipmentId: order.shipmentId,
    orderId: order.orderId,
    shipmentStatus: status,
    shipmentDisplayStatus: display,
    createdAtLabel: dayAndTime(order.placedAt),
    grandTotal: totalOf(order),
    isRefundIssued: order.special === 'refunded',
    refundIssuedMessage: 'Refund issued for items that did not come',
    shipmentType: order.slot ? 'SCHEDULED' : 'EXPRESS',
    expressDeliveryIcon: signUrl('express'),
    shipmentSlotLabel: order.slot ?? `Arriving within ${order.minutes} minutes`,
    shipmentItems: order.lines.map(historyItem),
  }
}

/** The customer's orders, newest first, those under way apart from those of the past. */
export const history: Routes = {
  'GET /bff/api/v1/orders/shipments/history/:customer': ({ params, query, shop }) => {
    // Any value other than 'Past' gives the orders under way.
    const wantsPast = query.get('shipmentType') === 'Past'
    const limit = Number(query.get('limit'))
    const start = Number(query.get('page')) * limit
    // filter makes a new array, so sorting it leaves the shop's own list in its order.
    const orders = shop
      .ordersOf(decodeURIComponent(params.customer!))
      .filter((order) => isPast(order) === wantsPast)
      .sort((one, other) => other.placedAt - one.placedAt)
    return {
      data: {
        subTitle: wantsPast ? 'Past orders' : 'Ongoing orders',
        shipments: orders.slice(start, start + limit).map(historyRecord),
        metadata: { totalRecords: orders.length, limit },
      },
    }
  },
}
