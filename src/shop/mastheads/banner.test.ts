import { getBannerHeight } from './banner'

jest.mock('@/core/utils/screen', () => ({ screenWidth: 360 }))

const widget = { type: 'PAGE', layoutName: 'large1', widgetMappings: [{ appImage: 'a.png' }] }
const strip = 126

test.each([
  ['nothing', undefined, 0],
  ['a large banner', widget, 328 * 0.4375 + 42],
  ['a thin banner', { ...widget, layoutName: 'thin1' }, 328 * 0.1875 + 42],
  ['a layout that is not drawn', { ...widget, layoutName: 'short2' }, 0],
  ['a type that is not drawn', { ...widget, type: 'PRODUCT' }, 0],
  ['a banner without media', { ...widget, widgetMappings: [] }, 0],
])('%s above the strip takes its own room', (_, banner, height) => {
  const data = banner && { widgets: [banner] }
  expect(getBannerHeight(0, false, data)).toBeCloseTo(height)
  expect(getBannerHeight(4, false, data)).toBeCloseTo(height + strip)
  expect(getBannerHeight(4, true, data)).toBeCloseTo(height + 50)
})
