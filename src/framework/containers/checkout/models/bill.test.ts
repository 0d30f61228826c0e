import { readBill } from './bill'

const line = (given: object) => readBill([given]).billSummaryItem[0]!

test('keeps the amount apart from the lines above it', () => {
  const bill = readBill([
    { key: 'itemTotal', attribute: 'Item Total', value: 510, waivedValue: 600 },
    { key: 'amountToBePaid', attribute: 'To pay', value: 0 },
    { key: 'savings', value: -50, details: [{ attribute: 'Coupon', message: 'FRESH50', value: -50 }] },
  ])
  expect(bill.billAmount).toMatchObject({ titleKey: 'To pay', value: '0' })
  expect(bill.billSummaryItem).toMatchObject([
    { titleKey: 'Item Total', value: '510', strikedValue: 600, isValGreen: false, details: [] },
    { value: '-50', isValGreen: true, details: [{ titleKey: 'Coupon', message: 'FRESH50', value: -50 }] },
  ])
})

test('opens a list or a text from the icon beside a line, whichever the service has sent', () => {
  const details = [{ attribute: 'Rider', value: 29 }]
  const icons = { iconUrl: 'icon', infoIconUrl: 'info', attribute: 'Fee', message: 'Why', details }
  const rows = [{ message: 'Rider', value: 29 }]
  expect(line({ ...icons, iconAction: 'tooltip_list' }).tooltip).toEqual({
    iconUrl: 'info',
    title: 'Fee',
    rows,
  })
  expect(line({ ...icons, iconAction: 'tooltip' }).tooltip).toEqual({
    iconUrl: 'icon',
    title: 'Why',
    rows: [],
  })
  expect(line({ ...icons, iconUrl: undefined, iconAction: 'tooltip' }).tooltip).toBeUndefined()
  expect(line(icons).tooltip).toBeUndefined()
})

test('tags the other charges with their message, and never unfolds them', () => {
  const charges = { key: 'otherCharges', message: 'Free from ₹499', details: [{ value: 29 }] }
  expect(line(charges)).toMatchObject({ messageTag: { message: 'Free from ₹499' }, details: [] })
  expect(line({ ...charges, key: 'handlingFee' }).messageTag).toBeUndefined()
})
