import { formatSubtext } from './formatSubtext'

const line = (firstSegment: string, priceSegment = '', lastSegment = '') => ({
  firstSegment,
  priceSegment,
  lastSegment,
})

test.each([
  [
    'Save ₹120.50 on this order<br>Pay <b>₹99</b> today',
    [line('Save ', '₹120', ' on this order'), line('Pay ', '₹99', ' today')],
  ],
  ['₹149.00', [line(' ', '₹149')]],
  ['  No  price <i>here</i> ', [line('No price here')]],
  [undefined, [line('')]],
])('%s', (text, lines) => {
  expect(formatSubtext(text)).toEqual(lines)
})
