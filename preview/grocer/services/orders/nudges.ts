/*
 * Supplies the extra messages for an order: apologies that depend on its special state, and a
 * prompt to pay that depends on its payment. The fixed texts are built once at load and shared
 * between orders; the prompt is worked out on each call.
 */
import { animationUrl, sceneUrl, signUrl } from '../../pictures/picture'
import { totalOf, type Order } from './order'

const ticket = {
  title: 'We are sorry for the wait',
  message: 'You need not write to us: we look after your order until it is with you.',
  iconUrl: signUrl('ticket'),
}

/**
 * Shown for late and overdue orders alike, whereas the ticket is for late ones only.
 */
const priority = {
  message: 'Your order is <b>first in line</b> at our hub',
  leftIconUrl: signUrl('express'),
  rightIconUrl: signUrl('express'),
}

const credit = {
  title: 'We are running late',
  subtitle: 'and have added <span color="#26955D">₹50 to your wallet</span>',
  asset: animationUrl(sceneUrl('placed')),
  message: { title: 'On us', subtitle: 'Use it with your <span>next order</span>' },
}

/** What the grocer has to say about an order that did not go as promised. */
export const messagesOf = ({ special }: Order) => ({
  ticketDetails: special === 'late' ? ticket : undefined,
  nudge: special === 'late' || special === 'overdue' ? priority : undefined,
  banner: special === 'credit' ? credit : undefined,
})

/**
 * In seconds, 900 in all, to match the elapsed time sent beside it.
 */
const WINDOW = 15 * 60

/** An open payment has some minutes; one that hangs at the bank can be cancelled and begun anew. */
export function payNowOf(order: Order) {
  // Orders that are paid or to be paid on delivery get undefined, so there is no prompt.
  if (order.payment !== 'open' && order.payment !== 'pending') return
  // Only an open payment gets the timer: two minutes after placing, 120 of the 900 seconds have
  // elapsed.
  const isOpen = order.payment === 'open'
  return {
    label: `₹${totalOf(order)} to pay`,
    subLabel: isOpen ? 'Pay now and save the courier the change' : 'Your bank has not answered yet',
    ctaLabel: isOpen ? 'Pay now' : undefined,
    ctaUrl: `/grocer/PostOrderBFF/payments/${order.orderId}`,
    assetUrl: signUrl('clock'),
    paymentStatus: isOpen ? 'NONE' : 'PENDING',
    subDetails: isOpen
      ? {
          label: 'Pay before the order is packed',
          timerLabel: 'Time left',
          timerThresholdInSecond: WINDOW,
          timerElapsedInSecond: Math.round((Date.now() - order.placedAt) / 1000),
        }
      : { label: 'Taking too long?', ctaLabel: 'Cancel and retry' },
  }
}
