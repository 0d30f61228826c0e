/*
 * Checks how answers of the service become the page's sections, journey, quick filters and
 * masthead carousel, and how a section is then drawn. Small builders make variants and sections
 * that hold only what a case depends on. The look of sections is tested with the real page kinds,
 * so it also covers what those kinds say.
 */
import { pageKindOf } from './pageKind'
import type { GroupedCollectionItem, VLPVariant } from './records'
import { sectionLook } from './sectionLook'
import { transformData, transformMastheadCarouselData, transformToVLPData } from './transforms'

/**
 * Leaving out the delivery type gives a variant that is neither sold out nor deliverable, which
 * the first test relies on.
 */
const variant = (variantId: string, deliveryType?: string): VLPVariant => ({ variantId, deliveryType })
const idsOf = (variants: VLPVariant[] = []) => variants.map(({ variantId }) => variantId)

test('a collection of dishes becomes one section, and one for what is sold out', () => {
  // Variant 3 has no delivery type and the item of variant 5 has no type, so neither turns up in
  // the sections expected below.
  const items: GroupedCollectionItem[] = [
    { type: 'rtc', rmDetails: { variants: [variant('1', 'EXPRESS'), variant('2', 'OOS'), variant('3')] } },
    { type: 'product', variants: [variant('4', 'TODAY_SCHEDULED')] },
    { variants: [variant('5', 'EXPRESS')] },
  ]
  const { widgets, journey, filters } = transformToVLPData({
    widgets: items,
    filters: [{ name: 'SIZE' }],
    headers: { netWeightHeader: 'Net', grossWeightHeader: 'Gross' },
  })
  // The size filters given above are expected to be gone from a collection of dishes.
  expect([journey, filters]).toEqual(['rtc', undefined])
  expect(widgets.map(({ id, count, variants }) => [id, count, idsOf(variants)])).toEqual([
    ['rtc_gc_products', 2, ['1', '4']],
    ['rtc_gc_oos', 1, ['2']],
  ])
  expect(widgets[0]).toMatchObject({ netWeightHeader: 'Net' })
  // The gross header was in the input, but a section of dishes must not carry it.
  expect(widgets[0]).not.toHaveProperty('grossWeightHeader')
})

test('any other collection has a section for each of its items', () => {
  // The raw material has variants in two places; those in `rmDetails` count, and "not this" must
  // not appear.
  const { widgets } = transformToVLPData({
    widgets: [
      {
        type: 'rm',
        merchandiseName: 'Rohu',
        variants: [variant('not this')],
        rmDetails: {
          productId: '2011',
          shortDescription: '77',
          alias: ['Rui', 'Rahu'],
          variations: [{}, {}],
          variants: [variant('1')],
          media: { fgMedia: [{ url: 'rohu.png' }] },
        },
      },
      { type: 'previouslyBought', header: 'Bought', version: 'v2', variants: [variant('2')] },
      { type: 'rtc' },
    ],
  })
  // The count of 2 matches the two variations, not the single variant. Missing versions become
  // "v1", and an item without variants still gets a section, with count 0. `toMatchObject` ignores
  // further fields but does compare the length of the lists.
  expect(widgets).toMatchObject([
    {
      id: '2011',
      shortDescription: '77',
      type: 'cutCategorization',
      description: '(Rui/Rahu)',
      count: 2,
      version: 'v1',
      variants: [{ variantId: '1' }],
      media: [{ url: 'rohu.png' }],
    },
    {
      id: '',
      type: 'previouslyBought',
      header: 'Bought',
      description: '',
      version: 'v2',
      variants: [{ variantId: '2' }],
    },
    { type: 'rtc', count: 0, variants: [] },
  ])
})

test.each([
  [{ type: 'product' }, 'rtc', 'rm'],
  [{ type: 'rtc' }, 'rm', 'rtc'],
  [{ type: '' }, 'rtc', 'null'],
  [{}, 'rtc', 'rtc'],
])(
  'the journey of a plain listing is that of its product %j, or of its first section',
  (product, type, expected) => {
    // An empty product type gives the journey "null" and does not fall back to the section; only a
    // missing type does.
    expect(transformData({ masthead: { productDetails: product }, widgets: [{ type }] }).journey).toBe(
      expected,
    )
  },
)

test('the quick filter in use comes first and is marked, and none is where none is in use', () => {
  const quickFilters = [{ name: 'A' }, {}, { name: 'B', url: 'b' }]
  // The selection names only "B", yet the result keeps the `url` from the answer's own option, so
  // the two are matched by name.
  expect(transformData({ quickFilters }, { name: 'B' }).quickFilters).toEqual([
    { name: 'B', url: 'b', isSelected: true },
    { name: 'A' },
    {},
  ])
  expect(transformData({ quickFilters }).quickFilters).toEqual(quickFilters)
})

test('the masthead leaves out what it could not show', () => {
  // `order` defaults to 1, so the lottie with 0 would come first if it were kept.
  const media = (type: string, secondaryUrl?: string, order = 1) => ({
    id: type,
    order,
    type,
    primaryUrl: 'first',
    secondaryUrl,
  })
  const carousel = transformMastheadCarouselData([
    media('image'),
    media('image', 'second'),
    media('video'),
    media('lottie', 'second', 0),
    media('audio', 'second'),
  ])
  // An image needs both addresses while a video does with the first. `toEqual` would fail on a
  // leftover `order`, so the result must not carry it.
  expect(carousel).toEqual([
    { id: 'image', type: 'image', foregroundImage: 'first', backgroundImage: 'second' },
    { id: 'video', type: 'video', foregroundAssetURL: 'first' },
  ])
})

/**
 * The first variant is sold out and the rest are not, so a section with any variants has exactly
 * one sold out.
 */
const section = (type: string, count: number) => ({
  type,
  variants: Array.from({ length: count }, (_, index) => variant(`${index}`, index ? 'EXPRESS' : 'OOS')),
})

// Earlier purchases turn into a rail at two variants, because `mostCards` is 1 when not given. On
// a fish collection they are no raw material but still get a preview, which depends on the page
// and on not being a rail.
test.each([
  ['rm', false, 'previouslyBought', 1, { isRail: false, isCollapsible: false, preview: undefined }],
  ['rm', false, 'previouslyBought', 2, { isRail: true, isCollapsible: false }],
  ['rm', false, 'OOS', 1, { isRail: true, isCollapsible: true }],
  ['rtc', true, 'rtc', 3, { isRail: false, isDishes: true, isCollapsible: true, preview: undefined }],
  ['rtc', true, 'OOS', 3, { isRail: true, isDishes: false }],
  ['rm', true, 'cut', 3, { isRawMaterial: true, preview: { count: 3, soldOutCount: 1 } }],
  ['rm', true, 'previouslyBought', 1, { isRawMaterial: false, preview: { count: 1, soldOutCount: 1 } }],
])(
  'on a page of %s (collection: %s) a section "%s" of %i looks its own way',
  (journey, isCollection, type, count, look) => {
    expect(sectionLook(section(type, count), pageKindOf(journey, isCollection))).toMatchObject(look)
  },
)
