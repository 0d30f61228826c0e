import type { Amount } from '@/shop/product/records'

export type RefundStep = { status?: string; displayText?: string; updatedAt?: string; description?: string }

type RefundMode = { modeDisplayText?: string; refundAmount?: Amount; stateTransitions?: RefundStep[] }

type AmountLine = { title?: string; amount?: string; colorCode?: string }

export type Refund = {
  refundId?: string
  status?: string
  totalRefundAmount?: Amount
  products?: { quantity?: number; productName?: string }[]
  refundReason?: string
  accordionDetails?: { refundInstruments?: { instrumentType?: string; refundModes?: RefundMode[] }[] }
  refundAmountBreakDown?: { amountBreakDowns?: AmountLine[]; totalRefundAmounts?: AmountLine[] }
}

export type RefundHistory = { shipmentId?: string; refundDetails?: Refund[] }

export const cancelledItemCount = ({ products = [] }: Refund) =>
  products.reduce((sum, { quantity = 0 }) => sum + Math.max(0, quantity), 0)

const instrumentsOf = ({ accordionDetails }: Refund) => accordionDetails?.refundInstruments ?? []

export const refundModesOf = (refund: Refund) =>
  instrumentsOf(refund).flatMap(({ refundModes = [] }) => refundModes)

/** How far the money has come. What goes to the wallet is there at once and has no steps. */
export function refundStepsOf(refund: Refund) {
  const instruments = instrumentsOf(refund)
  const isToWallet = instruments[0]?.instrumentType?.toUpperCase() === 'BRENMAR_WALLET'
  return isToWallet ? [] : (instruments.at(-1)?.refundModes?.at(-1)?.stateTransitions ?? [])
}
