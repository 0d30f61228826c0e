/*
 * Builds the record that the tracking page reads for one shipment, out of an order. shipmentRecord
 * gathers the pieces: deliveryOf for arrival and courier, shipmentItem for each line, and fixed
 * texts on cancellation and membership. The stage steers much of it, while a slot switches from
 * express to scheduled wording. The minutes left are measured against the clock at each call, so
 * two calls for the same order can differ.
 */
import { productById } from '../../catalogue/products'
import { weightText } from '../../catalogue/records'
import { animationUrl, pictureUrl, sceneUrl, signUrl } from '../../pictures/picture'
import { dueAt, stageOf, type Line, type Order, type Stage } from './order'
import { messagesOf, payNowOf } from './nudges'
import { arrivalOf, clockTime, tellingOf } from './texts'

/**
 * Takes milliseconds since the epoch and gives UTC, so 0 becomes 1970-01-01T00:00:00.000Z, whereas
 * clockTime writes Indian time for people to read. A time that is no valid date throws a
 * RangeError.
 */
const isoTime = (time: number) => new Date(time).toISOString()

/**
 * The price covers the whole line, but both weights are for a single piece: with 400 grams and a
 * quantity of 2, weightText gets 400 and, for the weight before cleaning, 400 * 1.25 = 500. The
 * product must be in the catalogue, as the lookup is asserted.
 */
const shipmentItem = ({ productId, quantity }: Line) => {
  const product = productById.get(productId)!
  return {
    productImage: pictureUrl(product.drawing, productId),
    productName: product.name,
    productWeight: weightText(product.grams),
    productQuantity: quantity,
    price: product.price * quantity,
    displayWeight: weightText(Math.round(product.grams * 1.25)),
    displayWeightMessage: ' before cleaning',
  }
}

/**
 * Delivered belongs here too, so the courier stays visible after the order has arrived.
 */
const withCourier: Stage[] = ['onTheWay', 'nearby', 'delivered']

const courierOf = (stage: Stage) => ({
  deName: 'Ramesh',
  phone: '+918012345678',
  profileImage: signUrl('courier'),
  riderMessage: stage === 'delivered' ? 'Ramesh brought your order' : 'Ramesh is bringing your order',
  riderMessageColor: '#26955D',
  instruction:
    stage === 'delivered' ? 'Thank you for the tip' : 'Fully vaccinated, temperature checked today',
})

const rescheduled = {
  title: 'We could not reach you',
  subTitle: 'Your order comes again tomorrow morning',
  ctaLabel: 'Change',
}

/**
 * The deliveryEta is in whole minutes, rounded up and held at 1 or more: 61 seconds left give 2,
 * and an order past its time still gives 1.
 */
function deliveryOf(order: Order) {
  const stage = stageOf(order)
  const { prefix, suffix } = arrivalOf(order)
  // Narrower than withCourier: the delivery code is sent while the order is on the road and left
  // out once it is delivered.
  const isUnderWay = stage === 'onTheWay' || stage === 'nearby'
  return {
    shipmentType: order.slot ? 'SCHEDULED' : 'EXPRESS',
    deliveryEta: Math.max(1, Math.ceil((dueAt(order) - Date.now()) / 60_000)),
    shipmentTimings: order.slot,
    isDelayed: order.special === 'late' || order.special === 'overdue',
    deliveryOtp: isUnderWay ? '4826' : undefined,
    shipmentStatusMessage: { text: tellingOf(order).message },
    shipmentTimingLabel: { prefix: { text: prefix }, suffix: { text: suffix } },
    deliveryLabel: order.slot || stage === 'cancelled' ? undefined : signUrl('expressTag'),
    deliveryLabelTag: order.slot ? 'scheduled' : 'express',
    addressLabel: order.address.label,
    deliveryAddress: order.address.text,
    canShowDeliveryExecutiveDetails: withCourier.includes(stage),
    deliveryExecutive: withCourier.includes(stage) ? courierOf(stage) : undefined,
    deliveryPartner: 'courier-12',
    cnrData: order.special === 'rescheduled' ? rescheduled : undefined,
  }
}

/**
 * Shared by the policy details of an open order and the banner of an order with a slot. The banner
 * spreads it first and sets its own title afterwards; the other way round, this title would win.
 */
const cancellation = {
  title: 'Cancelling this order',
  whatsTheCancellationTitle: 'What does it cost?',
  whatsTheCancellationMessage: 'Nothing while the time runs. After that we keep ₹49.',
  whyFeeTitle: 'Why is there a fee?',
  policyNote: 'Your food is cut for you alone. Once it is, nobody else can have it.',
  policyNoteConfirmCTA: 'Got it',
}

const membershipCard = {
  showWidget: true,
  widget: {
    state: 'inactive',
    icon: animationUrl(signUrl('gift')),
    displayText: '<font color=#464646>Members saved </font><font color=#26955D>₹58 on this order</font>',
    displaySubText: 'Free delivery and 10% cashback',
    logo: signUrl('membership'),
    tag: '<font color=#85858D>Join today</font>',
    ctaText: 'Join for ₹99',
  },
}

/** Everything that the tracking page is told about a shipment. */
export function shipmentRecord(order: Order) {
  const stage = stageOf(order)
  // The status is the coarser of the two: onTheWay and nearby are both Dispatched there, and only
  // orderStatus tells them apart.
  const { status, orderStatus } = tellingOf(order)
  const isOpen = stage === 'placed' || stage === 'packing'
  // The still pictures and the animations below all come from this one scene, so they match each
  // other at every stage.
  const scene = sceneUrl(stage)
  return {
    parentOrderId: order.orderId,
    shipmentId: order.shipmentId,
    shipmentStatus: status,
    addressId: 'address-1',
    orderStatusDetails: {
      orderStatus,
      orderCreatedAt: isoTime(order.placedAt),
      orderDeliveryAt: isoTime(dueAt(order)),
      deliveryStatusMessage: `Arriving by ${clockTime(dueAt(order))}`,
      deliveryDegradationStatus: order.special === 'late' ? 'Delayed' : 'On time',
    },
    deliveryDetails: deliveryOf(order),
    featureFlagCountdownTimer: { '30minsSLA': !order.slot },
    appMessages: { orderTracking: messagesOf(order) },
    cancellationTimer: { orderCreatedAt: isoTime(order.placedAt), timeLimit: 10, timeUnit: 'Minutes' },
    cancellationPolicyDetails: isOpen
      ? { ...cancellation, cancellationMessage: 'You can cancel free of charge for a few more minutes' }
      : undefined,
    cancellationPolicyBanner: order.slot && {
      ...cancellation,
      title: 'Cancellation policy',
      policyInfo: 'Free until the order is packed, <span>₹49 after that</span>.',
      knowWhyCTA: 'Know why',
    },
    payNowDetails: payNowOf(order),
    shipmentItems: order.lines.map(shipmentItem),
    removedShipmentItems: order.removed?.map(shipmentItem),
    isInvoiceDownloadAllowed: stage === 'delivered',
    shipmentInvoice: `/grocer/PostOrderBFF/invoices/${order.shipmentId}`,
    milestoneWidget: order.slot && {
      bgLottie: animationUrl(signUrl('milestone')),
      bgLottieAspectRatio: 328 / 96,
    },
    orvantaWidgetV2: membershipCard,
    degradationInfoV2: {
      messageLine: [{ text: 'It rains in your area: our couriers ride with care', icon: signUrl('clock') }],
      assets: { POST_ORDER_LOTTIE: { url: animationUrl(scene) } },
    },
    smallShipmentAssetUrl: scene,
    shipmentStatusAssetUrl: animationUrl(scene),
    shipmentAssetUrl: scene,
  }
}
