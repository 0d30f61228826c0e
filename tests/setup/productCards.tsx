import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, createRef } from 'react'
import { PLPAnalyticsData } from '@/framework/click-stream/listingEvents'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { AddonProvider } from '@/features/product-cards/add-ons/AddonProvider'
import type { ListingVariant } from '@/shop/product/records'
import { ProductTile } from '@/features/product-cards/tiles/ProductTile'
import { Queries } from './queries'
import { pass } from './time'

export const curryCut: ListingVariant = {
  variantId: '100101',
  merchandiseName: 'Chicken Curry Cut',
  weightAndPieces: { netWeight: '500', unit: 'g', pieces: '12-16', serves: '3' },
  deliveryType: 'EXPRESS',
  nextAvailableBy: 'Today in 30 mins',
  basePrice: 200,
  discountedPrice: '159.5',
  discountPercentage: 20,
  pricingId: 'price-1',
  primaryTag: { imageUrl: 'tag.png' },
}

/** What the services were asked: method, path and body. */
export const asked = jest.fn()

const usualAnswers: Record<string, object> = {
  '/external/v2/carts': { data: { products: [] } },
  '/v1/update-cart/': { status: 'success' },
}

/** Opens a listing of chicken in which the services answer what is given here by path. */
export function openListing(answers: Record<string, object> = {}) {
  jest.useFakeTimers()
  asked.mockReset()
  getPlatformValues().setValue({ env: 'QA', hubId: '4', customerKey: 'c1', isUserLoggedIn: true })
  PLPAnalyticsData.data = { categoryId: 10, subCategoryId: 101, categoryName: 'Chicken' }
  global.fetch = jest.fn(async (url, { method, body }) => {
    const { pathname } = new URL(url)
    asked(method, pathname, body && JSON.parse(body))
    return Response.json(answers[pathname] ?? usualAnswers[pathname] ?? {})
  }) as jest.Mock
}

/** Draws the third row of the listing. */
export const showRow = (props: Omit<ComponentProps<typeof ProductTile>, 'index'>) =>
  render(
    <Queries>
      <AddonProvider addOnRef={createRef()}>
        <ProductTile index={2} selectedCategoryId={10} {...props} />
      </AddonProvider>
    </Queries>,
  )

export async function tap(testID: string) {
  fireEvent.press(screen.getByTestId(testID))
  await pass(1000)
}
