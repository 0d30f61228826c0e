import type { Amount } from '@/shop/product/records'

export const BillSummaryKeys = {
  OtherCharges: 'otherCharges',
  AmountToBePaid: 'amountToBePaid',
  Savings: 'savings',
}

export const TooltipTypes = { TooltipList: 'tooltip_list', Tooltip: 'tooltip' } as const

export type TooltipRow = { message?: string; value?: Amount }

/** What the information icon beside a line opens. */
export type BillTooltip = { iconUrl: string; title: string; rows: TooltipRow[] }

type RawBillLine = {
  key?: string
  attribute?: string
  value?: Amount
  waivedValue?: Amount
  iconUrl?: string
  infoIconUrl?: string
  iconAction?: string
  message?: string
  details?: RawBillLine[]
  widget?: BillWidget
}

/** An offer under a line. */
export type BillWidget = { type?: string; title?: string; subTitle?: string; cta?: string }

export type BillItemDetail = { titleKey?: string; value?: Amount; message?: string }

export type BillItem = {
  titleKey?: string
  value?: string
  strikedValue?: Amount
  isValGreen: boolean
  /** Stands as a tag beside the title, in the membership's colours where it has an icon. */
  messageTag?: { message: string; iconUrl?: string }
  tooltip?: BillTooltip
  /** The lines that open under this one. */
  details: BillItemDetail[]
  widget?: BillWidget
}

export type BillSummaryModel = { billSummaryItem: BillItem[]; billAmount?: BillItem }

export function readBill(lines: RawBillLine[]): BillSummaryModel {
  const isAmount = ({ key }: RawBillLine) => key === BillSummaryKeys.AmountToBePaid
  const amount = lines.findLast(isAmount)
  return {
    billSummaryItem: lines.filter((line) => !isAmount(line)).map(readLine),
    billAmount: amount && readLine(amount),
  }
}

function readLine(line: RawBillLine): BillItem {
  const { key, value, message, iconUrl, details = [] } = line
  const isTagged = key === BillSummaryKeys.OtherCharges
  return {
    titleKey: line.attribute,
    value: value === undefined ? undefined : String(value),
    strikedValue: line.waivedValue,
    isValGreen: key === BillSummaryKeys.Savings,
    messageTag: isTagged && message ? { message, iconUrl } : undefined,
    tooltip: tooltipOf(line),
    details: isTagged
      ? []
      : details.map((detail) => ({
          titleKey: detail.attribute,
          value: detail.value,
          message: detail.message,
        })),
    widget: line.widget,
  }
}

function tooltipOf({
  attribute = '',
  iconAction,
  iconUrl,
  infoIconUrl,
  message = '',
  details = [],
}: RawBillLine): BillTooltip | undefined {
  if (iconAction === TooltipTypes.TooltipList && infoIconUrl) {
    const rows = details.map((detail) => ({ message: detail.attribute, value: detail.value }))
    return { iconUrl: infoIconUrl, title: attribute, rows }
  }
  if (iconAction && iconUrl) return { iconUrl, title: message, rows: [] }
}
