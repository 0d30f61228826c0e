/*
 * Answers what is asked once an order exists: tracking, refunds, payment, reviews, changes, a
 * survey and banners. Routes about one shipment find it through orderOf, and each settles for
 * itself what an unknown shipment gets. What lasts between requests lives in the shop, such as the
 * set of answered surveys that one route fills and another reads.
 */
import { categories } from '../../catalogue/categories'
import { animationUrl, promotionUrl, signUrl } from '../../pictures/picture'
import type { GrocerRequest, Routes } from '../../types'
import { stageOf, type Order } from './order'
import { refundsOf } from './refunds'
import { shipmentRecord } from './shipment'

/**
 * The path wins over the query, where shipmentId is tried before shipment_id. With none of them
 * the id is null, which equals no shipment's id, so the result is undefined.
 */
const orderOf = ({ params, query, shop }: GrocerRequest): Order | undefined => {
  const id = params.shipment ?? query.get('shipmentId') ?? query.get('shipment_id')
  return shop.allOrders().find(({ shipmentId }) => shipmentId === id)
}

const unknown = { statusCode: 404, message: 'We know no such shipment' }

export const tracking: Routes = {
  'GET /bff/api/v3/orders/shipments/:shipment': (request) => {
    const order = orderOf(request)
    return order ? { data: shipmentRecord(order) } : unknown
  },
  'GET /bff/api/v1/orders/shipments/refund-history': (request) => {
    const order = orderOf(request)
    // An unknown shipment gets an empty list here, not the 404 record that tracking gives.
    return { data: { shipmentId: order?.shipmentId, refundDetails: order ? refundsOf(order) : [] } }
  },
  'POST /bff/api/v1/cancel-payment': ({ query, shop }) => {
    const hanging = shop.allOrders().filter(({ orderId }) => orderId === query.get('parentOrderId'))
    // All orders with that number go back to open, not just the first. When none matches, the
    // answer is still success.
    for (const order of hanging) order.payment = 'open'
    return { statusCode: 200, statusMessage: 'success' }
  },
  'GET /invoices/:shipment': ({ params }) => `<h1>Invoice ${params.shipment}</h1>`,
  'GET /payments/:order': ({ params }) => `<h1>Payment of order ${params.order}</h1>`,
}

export const reviews: Routes = {
  'GET /reviews/v2/get': (request) => {
    const order = orderOf(request)
    // Anything but a delivered order gets an object without data.
    if (!order || stageOf(order) !== 'delivered') return {}
    return {
      data: {
        shipment_id: order.shipmentId,
        nudge_title_v1: 'How was your order?',
        basic_info: {
          nudge_icon: signUrl('smile'),
          rating_nudge_items_message_v2: 'Tell us what you liked, and what not',
        },
        contact_us_enabled: true,
        call_customer_care_text_v1: 'Something wrong with it?',
        contact_us_cta_label: 'Contact us',
      },
    }
  },
}

export const orderActions: Routes = {
  'GET /api/v1/orders/v2/:shipment/action-items': (request) => {
    const order = orderOf(request)
    // Without an order this is undefined, which JSON would drop; Boolean below makes it false, so
    // the field is present in each answer.
    const isOpen = order && ['placed', 'packing'].includes(stageOf(order))
    return { data: { modify_shipment_config: { is_modify_shipment_shown: Boolean(isOpen) } } }
  },
}

/**
 * A string, because the id from the path goes into answeredSurveys as text: the number 31 would
 * not be found there by has.
 */
const SURVEY = '31'

export const survey: Routes = {
  'POST /api/v1/surveys/rnps/eligibility': ({ shop }) => ({
    data: {
      isEligible: !shop.answeredSurveys.has(SURVEY),
      surveyMetaInfo: {
        surveyId: SURVEY,
        question: { id: 311, text: 'How likely are you to recommend us?', type: 'slider' },
        nudgeMetaInfo: { asset: animationUrl(signUrl('smile')) },
      },
    },
  }),
  'POST /api/v1/surveys/:survey': ({ params, shop }) => {
    shop.answeredSurveys.add(params.survey!)
    return { statusCode: 200 }
  },
}

/** The banners over an order that is under way. */
export const orderBanners = () => ({
  data: {
    widgets: [
      {
        androidEnabled: true,
        iosEnabled: true,
        status: 'ACTIVE',
        widgetMappings: categories.slice(0, 3).map(({ id, name }) => ({
          appMedia: promotionUrl(id),
          appUrl: `type=category&category_id=${id}`,
          integerId: id,
          key: name,
        })),
      },
    ],
  },
})
