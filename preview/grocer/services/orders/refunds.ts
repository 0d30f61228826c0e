/*
 * Turns a cancelled or partly emptied order into the records that the refund history lists.
 * refundsOf decides whether there is a refund and which lines it covers; refund then prices those
 * lines once and repeats that amount in the total, the card instrument and the breakdown, so that
 * they agree. Nothing is stored: each call works the record out again from the order.
 */
import { productById } from '../../catalogue/products'
import { stageOf, totalOf, type Line, type Order } from './order'
import { dayAndTime } from './texts'

const HOUR = 3_600_000

function refund(order: Order, lines: Line[], reason: string, isDone: boolean) {
  const amount = totalOf({ lines })
  // Hours count from the moment of ordering, and 0 stands for a step not reached yet, which leaves
  // updatedAt undefined. The last step of a finished refund gets 50, two days and two hours after
  // the order.
  const step = (status: string, displayText: string, description: string, hours: number) => ({
    status,
    displayText,
    description,
    updatedAt: hours ? dayAndTime(order.placedAt + hours * HOUR) : undefined,
  })
  return {
    refundId: `R${order.orderId}`,
    status: isDone ? 'Refunded' : 'Processing',
    totalRefundAmount: amount,
    refundETA: 'in 5 days',
    refundReason: reason,
    products: lines.map(({ productId, quantity }) => ({
      quantity,
      productName: productById.get(productId)!.name,
    })),
    accordionDetails: {
      refundInstruments: [
        {
          instrumentType: 'CARD',
          refundModes: [
            {
              modeDisplayText: 'Card ending 4242',
              refundAmount: amount,
              stateTransitions: [
                step('completed', 'Refund started', 'We told your bank', 1),
                step(isDone ? 'completed' : 'processing', 'With your bank', 'This takes up to 5 days', 2),
                step(isDone ? 'completed' : 'initiated', 'On your card', '', isDone ? 50 : 0),
              ],
            },
          ],
        },
      ],
    },
    refundAmountBreakDown: {
      amountBreakDowns: [
        { title: 'Items', amount: `₹${amount}` },
        { title: 'Cancellation fee', amount: '₹0', colorCode: '#26955D' },
      ],
      totalRefundAmounts: [{ title: 'Total', amount: `₹${amount}` }],
    },
  }
}

/** What the customer gets back: all of a cancelled order, and what was missing from another. */
export function refundsOf(order: Order) {
  const isPaid = order.payment === 'paid'
  if (stageOf(order) === 'cancelled' && isPaid)
    return [refund(order, order.lines, 'You cancelled the order', true)]
  // An order marked refunded must have removed set, since the assertion does not check it.
  if (order.special === 'refunded')
    return [refund(order, order.removed!, 'Not fresh enough for us to send', false)]
  return []
}
