/*
 * Checks placing an order and the passing of time together, on a fresh shop with one express
 * product and one for tomorrow.
 */
import { products } from '../../catalogue/products'
import { createShop } from '../../shop'
import { letPass, stageOf } from './order'
import { placeOrder } from './placeOrder'

const [express, later] = ['express', 'tomorrow'].map(
  (kind) => products.find(({ availability }) => availability === kind)!.id,
)

test('the cart becomes an order that comes in two parts and moves on with time', () => {
  const shop = createShop()
  shop.cartOf('ann').set(express!, 2).set(later!, 1)
  const { orderId, shipmentIds } = placeOrder(shop, 'ann')

  expect(shop.cartOf('ann').size).toBe(0)
  // The express shipment is expected first, then the one with a slot.
  const [soon, scheduled] = shop.ordersOf('ann')
  expect(shipmentIds).toEqual([soon!.shipmentId, scheduled!.shipmentId])
  expect(soon).toMatchObject({ orderId, lines: [{ productId: express, quantity: 2 }] })
  expect(scheduled).toMatchObject({ orderId, slot: expect.any(String), lines: [{ productId: later }] })

  // The minutes add up to 0, 5, 20 and 35. Of the 30 promised, that is a share of 0, 0.17, 0.67
  // and 1.17.
  const stages = [0, 5, 15, 15].map((minutes) => {
    letPass(shop, minutes)
    return stageOf(soon!)
  })
  expect(stages).toEqual(['placed', 'packing', 'onTheWay', 'delivered'])
  // The same 35 minutes are only 0.19 of the 180 for a scheduled shipment.
  expect(stageOf(scheduled!)).toBe('packing')
})
