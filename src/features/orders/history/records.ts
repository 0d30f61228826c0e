import type { Amount } from '@/shop/product/records'

/** How far a shipment is, as the services word it. */
export const OrderStatus = {
  DELIVERED: 'Delivered',
  COMPLETED_STATUS: 'Delivered',
  PROCESSING_STATUS: 'Processing',
  BILLED_STATUS: 'Billed',
  ACCEPTED_STATUS: 'Accepted',
  IN_PROGRESS_STATE: 'In progress',
  REJECTED_STATE: 'Rejected',
} as const

export const ShipmentType = {
  EXPRESS: 'EXPRESS',
  SCHEDULED: 'SCHEDULED',
  SUPER_EXPRESS: 'SUPER_EXPRESS',
} as const

export type HistoryShipmentItem = {
  productId?: string | number
  productName?: string
  productImage?: string
  weightLabel?: string
  price?: Amount
  productQuantity?: number
}

export type HistoryShipment = {
  shipmentId?: string
  orderId?: string
  shipmentStatus?: string
  shipmentDisplayStatus?: string
  createdAtLabel?: string
  grandTotal?: Amount
  /** An order that was made elsewhere: it can be looked at and no more. */
  isEBO?: boolean
  eboIcon?: string
  eboTitle?: string
  isRefundIssued?: boolean
  refundIssuedMessage?: string
  shipmentType?: string
  expressDeliveryIcon?: string
  shipmentSlotLabel?: string
  shipmentItems?: HistoryShipmentItem[]
}

export type ShipmentHistoryPage = {
  subTitle?: string
  shipments?: HistoryShipment[]
  metadata?: { totalRecords?: number; limit?: number }
}

export type OrderSection = { title?: string; data: HistoryShipment[] }

export const isDelivered = ({ shipmentStatus }: HistoryShipment) => shipmentStatus === OrderStatus.DELIVERED
export const isRejected = ({ shipmentStatus }: HistoryShipment) =>
  shipmentStatus === OrderStatus.REJECTED_STATE
export const isOver = (order: HistoryShipment) => isDelivered(order) || isRejected(order)
