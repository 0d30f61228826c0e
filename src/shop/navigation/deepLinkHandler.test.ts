import { NavigationService, NavigationType } from '@/core/navigation/NavigationService'
import { deepLinkHandler } from './deepLinkHandler'

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {})
beforeEach(() => navigate.mockClear())

test('opens the listing that a link names', () => {
  deepLinkHandler({
    url: 'type=category&categoryid=12&category_id=7&listing_type=gc&journey=rtc&screenTitle=Prawns%20%26%20more',
    eventProps: { source: 'storelistingpage' },
    additionalProps: { isCompactTileEnabled: true },
  })
  expect(navigate).toHaveBeenCalledWith({
    name: 'ProductListing',
    type: NavigationType.navigate,
    params: {
      categoryId: 12,
      listingType: 'gc',
      sectionTitle: 'Prawns & more',
      productId: '',
      journey: 'rtc',
      eventProps: { categoryId: 12, source: 'storelistingpage' },
      isCompactTileEnabled: true,
    },
  })
})

test.each([undefined, '', 'type=product&product_id=3'])(
  'leaves the customer where they are for %p',
  (url) => {
    deepLinkHandler({ url })
    expect(navigate).not.toHaveBeenCalled()
  },
)
