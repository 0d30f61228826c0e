import { screen } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { NavigationService } from '@/core/navigation/NavigationService'
import { hostCalls, sentEvents, startHost } from '@tests/setup/host'
import { curryCut, openListing, showRow, tap } from '@tests/setup/productCards'
import type { ListingVariant } from '@/shop/product/records'

beforeEach(() => openListing())

const showTile = (fields: ListingVariant = {}) =>
  showRow({
    item: { type: 'variant', products: [{ ...curryCut, ...fields }] },
    viewType: 'CONDENSED',
    isVLPEnabled: true,
  })

const assign = (config: object) => {
  const values = getPlatformValues().getAllValues()
  getPlatformValues().setValue({ ...values, ABConfig: { VLP_Experiment: { config } } })
}

const everything = ['500 g', '12-16 pieces', 'Serves 3', 'Today in 30 mins', '(Slow-cooked']

test.each<[string, object, shown: string[]]>([
  ['no experiment', {}, everything],
  ['an experiment without switches', { vlpABConfig: {} }, everything],
  ['an experiment that names one switch', { vlpABConfig: { showServes: true } }, ['500 g', 'Serves 3']],
])('%s decides what shows', (_, config, shown) => {
  assign(config)
  showTile({ productDescriptors: { uspDescription: 'Slow-cooked' } })
  const seen = everything.filter((words) => screen.queryByText(words, { exact: false }))
  expect(seen).toEqual(shown)
})

test.each<[string, ListingVariant, shown: string[], hidden: string[]]>([
  ['prices that differ by less than a rupee', { discountedPrice: 199.8 }, ['20% off'], []],
  ['no percentage', { discountPercentage: undefined }, ['₹200'], ['₹160']],
  ['no price at all', { basePrice: undefined, discountedPrice: undefined }, [], ['₹0', 'Add']],
  ['nothing left', { deliveryType: 'OOS', hasAddOns: true }, ['Notify'], ['Add', 'Choose more']],
  ['no slots left', { deliveryType: 'All_SLOTS_FULL', hasAddOns: true }, ['Add', 'Choose more'], ['Notify']],
])('a tile with %s', (_, fields, shown, hidden) => {
  showTile(fields)
  shown.forEach((words) => screen.getByText(words))
  hidden.forEach((words) => expect(screen.queryByText(words)).toBeNull())
})

test('an add is reported with the place of the tile', async () => {
  showTile({ hasAddOns: true })
  await tap('addToCart')
  expect(hostCalls('saveAddedProductInfo')).toEqual([
    [{ productId: '100101', source: 'listingpage', sourceInfo: '101', position: 3, hasAddon: true }],
  ])
  expect(sentEvents().at(-1)).toMatchObject({
    clickName: 'addtocart',
    primaryIndex: 2,
    secondaryIndex: 0,
    hasAddOn: true,
    deliveryType: 'EXPRESS',
    availability: 'Today in 30 mins',
  })
})

test.each([
  [true, true],
  [true, false],
  [false, true],
])(
  'the experiment (%s) and the shop (%s) must both want the product page in here',
  async (isAssigned, isOn) => {
    startHost('android', { config: { is_rn_pdp_enabled: isOn ? 'TRUE' : 'false' } })
    const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue()
    assign({ isRNPDPEnabled: isAssigned })
    showTile()
    await tap('compactProductTile')
    expect(navigate.mock.calls).toEqual(
      isAssigned && isOn ? [[{ name: 'Productpage', params: { productId: '100101' } }]] : [],
    )
    expect(hostCalls('openActivity')).toHaveLength(isAssigned && isOn ? 0 : 1)
    navigate.mockRestore()
  },
)
