export type DeliverySlot = {
  /** Unlike any other slot's, on all days. */
  id?: string
  /** The slot as the customer reads it, and as the service takes it. */
  slotTime?: string
  time?: string
  selected?: boolean
}

/** One day on which a shipment can come. */
export type Slots = {
  /** Day, month and year with hyphens between them. */
  date?: string
  dateLabel?: string
  monthLabel?: string
  slots?: DeliverySlot[]
}

export const withSlotIds = (day: Slots): Slots => {
  const { date, slots } = day
  if (!date || !slots) return day
  return { ...day, slots: slots.map((slot) => ({ ...slot, date, id: `${date} + ${slot.slotTime}` })) }
}

export function isToday(date: string) {
  const today = new Date()
  const [day, month, year] = date.split('-').map(Number)
  return day === today.getDate() && month === today.getMonth() + 1 && year === today.getFullYear()
}
