import { extractTimeSlots } from './promisedTimes'

test.each([
  ['Tomorrow, 7 AM - 9 AM', '7 AM', '9 AM'],
  ['6:30PM-8:30PM', '6:30PM', '8:30PM'],
  [' 30 mins ', '30 mins', '30 mins'],
  ['7 AM', '7 AM', '7 AM'],
  ['7 AM, 9 AM or 11 AM', '7 AM, 9 AM or 11 AM', '7 AM, 9 AM or 11 AM'],
])('"%s" is from %s to %s', (promise, start, end) => {
  expect(extractTimeSlots(promise)).toEqual({ start, end })
})
