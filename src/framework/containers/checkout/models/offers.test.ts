import { mergeOffers, type OfferPart, readOffers } from './offers'

const tray = {
  availableCount: 2,
  couponList: [{ coupon: 'FRESH50', isApplied: true }, { coupon: 'SEA100' }],
}
const coupon = (value: object) => ({ id: 'coupon', value })
const activeCoupon = (value: object) => readOffers([coupon(value)]).coupon?.activeCoupon

test('shows the applied coupon, else the best one, else the way to the others', () => {
  const best = { coupon: 'SEA100', description: 'Save ₹100' }
  const applied = { coupon: 'FRESH50', title: '₹50 saved', subTitle: 'with FRESH50' }
  expect(activeCoupon({ tray, bestCoupon: best, appliedCoupon: applied })).toMatchObject({
    title: '₹50 saved',
    couponCode: 'FRESH50',
    isOfferApplied: true,
  })
  expect(activeCoupon({ tray, bestCoupon: best })).toMatchObject({
    title: 'Save ₹100',
    subTitle: 'Code: SEA100',
    isOfferApplied: false,
  })
  expect(activeCoupon({ tray })).toMatchObject({ title: 'Apply Coupon', subTitle: '2 Offers' })
  expect(activeCoupon({ tray: { availableCount: 1 } })?.subTitle).toBe('1 Offer')
  expect(activeCoupon({})).toMatchObject({ isEmptyCoupon: true, subTitle: undefined })
})

test('marks the applied coupon in the tray, and none once it is taken off', () => {
  const held = [coupon({ tray, bestCoupon: { coupon: 'FRESH50' } })]
  const marks = (parts: OfferPart[]) =>
    readOffers(parts).coupon?.tray?.couponList.map(({ isOfferApplied }) => isOfferApplied)
  const applied = mergeOffers(held, [coupon({ appliedCoupon: { coupon: 'SEA100' }, bestCoupon: null })])
  expect(marks(applied)).toEqual([false, true])
  expect(marks(mergeOffers(applied, [coupon({})]))).toEqual([false, false])
  expect(mergeOffers(applied, [{ id: 'coupon' }])).toEqual(applied)
})

test('keeps what an update says nothing about, and takes in no coupon where none was offered', () => {
  const held = [
    coupon({ appliedCoupon: { coupon: 'FRESH50' } }),
    { id: 'wallet', value: { isSelected: false } },
  ]
  const wallet = { id: 'wallet', value: { isSelected: true } }
  expect(mergeOffers(held, [wallet])).toEqual([held[0], wallet])
  expect(mergeOffers([], [coupon({}), wallet])).toEqual([wallet])
})

test('puts the membership away once it is taken, and still knows which it was', () => {
  const offer = { id: 'trayOrvantaWidget', value: { showWidget: true, widget: { variantId: '900001' } } }
  const taken = mergeOffers([offer], [{ id: offer.id, value: {} }])
  expect(readOffers([offer]).trayOrvantaWidget?.showWidget).toBe(true)
  expect(readOffers(taken).trayOrvantaWidget).toMatchObject({ showWidget: false, variantId: '900001' })
})

test('reads a benefit without a price as free, and strikes only a price that was higher', () => {
  const details = [
    { attribute: 'Delivery', value: 0, waivedValue: 39 },
    { attribute: 'Packing', value: 9, waivedValue: 9 },
  ]
  expect(readOffers([{ id: 'orvanta', value: { orvantaInfo: { details } } }]).orvanta?.details).toEqual([
    { title: 'Delivery', value: 'FREE', waivedValue: 39, isFree: true },
    { title: 'Packing', value: 9, waivedValue: '', isFree: false },
  ])
})
