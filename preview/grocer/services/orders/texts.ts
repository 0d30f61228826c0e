/*
 * Puts the stage and the times of an order into words. tellingOf looks up fixed wording by the
 * stage that stageOf gives, and arrivalOf composes the arrival from stage, slot and due time. The
 * two formatters are built once, when the module loads, and write Indian time whatever zone the
 * machine is in.
 */
import { dueAt, stageOf, type Order, type Stage } from './order'

/**
 * Raises a closing am or pm to capitals, so 6:30 pm becomes 6:30 PM. The pattern is tied to the
 * end of the text, which leaves the name of a month alone.
 */
const inIndia = (options: Intl.DateTimeFormatOptions) => {
  const format = new Intl.DateTimeFormat('en-IN', { timeZone: 'Asia/Kolkata', ...options })
  return (time: number) => format.format(time).replace(/[ap]m$/, (half) => half.toUpperCase())
}

export const clockTime = inIndia({ hour: 'numeric', minute: '2-digit' })
export const dayAndTime = inIndia({ day: 'numeric', month: 'short', hour: 'numeric', minute: '2-digit' })

type Telling = { status: string; display: string; orderStatus: string; message: string }

/** How the services put each stage. */
const tellings: Record<Stage, Telling> = {
  placed: {
    status: 'Accepted',
    display: 'Order received',
    orderStatus: 'Order was placed',
    message: 'We have your order',
  },
  packing: {
    status: 'Processing',
    display: 'Being packed',
    orderStatus: 'Order is being packed',
    message: 'Your order is being cut and packed',
  },
  onTheWay: {
    status: 'Dispatched',
    display: 'On the way',
    orderStatus: 'Order is on the way',
    message: 'Your order is on the way',
  },
  nearby: {
    status: 'Dispatched',
    display: 'Almost there',
    orderStatus: 'Reached your locality',
    message: 'Your order is around the corner',
  },
  delivered: {
    status: 'Delivered',
    display: 'Delivered',
    orderStatus: 'Order was delivered',
    message: 'Your order was delivered',
  },
  cancelled: {
    status: 'Rejected',
    display: 'Cancelled',
    orderStatus: 'Order was cancelled',
    message: 'Your order was cancelled',
  },
}

export const tellingOf = (order: Order) => tellings[stageOf(order)]

/** The arrival in two parts, which the pages draw apart while the order is on its way. */
export function arrivalOf(order: Order) {
  // Delivered and cancelled are tested before the slot; otherwise a finished order with a slot
  // would still read as arriving.
  const stage = stageOf(order)
  if (stage === 'delivered') return { prefix: 'Delivered at', suffix: ` ${clockTime(dueAt(order))}` }
  if (stage === 'cancelled') return { prefix: 'Your money is on its way back', suffix: '' }
  if (order.slot) return { prefix: 'Arriving', suffix: order.slot }
  return { prefix: 'Arriving by', suffix: clockTime(dueAt(order)) }
}
