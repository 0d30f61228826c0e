/*
 * Works out the days and times at which a shipment can come, counted from the current date, and
 * turns a chosen slot back into text. Both use the same date string, which serves as the key.
 */
import type { ChosenSlot } from './customer'

const times = ['6 AM - 8 AM', '8 AM - 10 AM', '12 PM - 2 PM', '4 PM - 6 PM', '6 PM - 8 PM']
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']
const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** The days on which a shipment can come. */
export function slotDays({ canComeToday }: { canComeToday: boolean }) {
  return [0, 1, 2].slice(canComeToday ? 0 : 1).map((distance) => {
    const day = new Date()
    // setDate carries over the end of a month, so the 31st plus one becomes the 1st of the next.
    day.setDate(day.getDate() + distance)
    return {
      date: [twoDigits(day.getDate()), twoDigits(day.getMonth() + 1), day.getFullYear()].join('-'),
      dateLabel: ['Today', 'Tomorrow'][distance] ?? weekdays[day.getDay()]!,
      monthLabel: `${day.getDate()} ${months[day.getMonth()]}`,
      slots: distance === 0 ? times.slice(-1) : times,
    }
  }) as [Day, ...Day[]]
}

type Day = { date: string; dateLabel: string; monthLabel: string; slots: string[] }

export const slotText = ({ date, time }: ChosenSlot) => {
  // Searches today as well, since the slot may be for today. A date outside the three days is
  // shown as it is.
  const day = slotDays({ canComeToday: true }).find((one) => one.date === date)
  return `${day?.dateLabel ?? date}, ${time}`
}
