import { refreshCart } from '@/shop/cart/cart'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { VariantAssociation } from '@/shop/product/records'
import { pretendHost } from '@tests/setup/host'
import { curryCut, openListing } from '@tests/setup/productCards'
import { Queries } from '@tests/setup/queries'
import { pass } from '@tests/setup/time'
import type { AddOnSheetHandle } from '../AddonProvider'
import { AddOnBottomSheet } from './AddOnBottomSheet'

const breast = { ...curryCut, variantId: '100102', merchandiseName: 'Chicken Breast' }

const goesWith = (id: string): VariantAssociation[] => [
  { primaryVariant: { id }, associationType: { identifier: '12' }, associatedVariant: [] },
]
const layout = { associations: [{ assocId: '12', layout: 'List(L1)' }] }

function renderSheet() {
  const sheet = createRef<AddOnSheetHandle>()
  render(
    <Queries>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <AddOnBottomSheet
          ref={sheet}
          assosiatedRef={{ current: { data: { 100101: layout, 100102: layout } } }}
        />
      </SafeAreaInsetsContext>
    </Queries>,
  )
  return sheet
}

test('a slow removal of one product leaves the sheet of the next one open', async () => {
  openListing({ '/external/v2/carts': { data: { products: [{ product_id: 100101, quantity: 1 }] } } })
  await refreshCart()
  const answer = global.fetch
  let finishRemoval = () => {}
  global.fetch = jest.fn(async (url, request) => {
    if (request?.method === 'DELETE') await new Promise<void>((finish) => (finishRemoval = finish))
    return answer(url, request)
  })
  const sheet = renderSheet()
  act(() => sheet.current!.showAddOns(curryCut, goesWith('100101')))
  await pass(500)
  fireEvent.press(screen.getByLabelText('Remove one'))
  await pass(500)

  act(() => sheet.current!.showAddOns(breast, goesWith('100102')))
  finishRemoval()
  await pass(1000)
  expect(screen.getByText('Chicken Breast')).toBeOnTheScreen()
  expect(sheet.current!.isAddOnVisible()).toBe(true)
})

test('what comes late for a customer who has gone on to another page stays closed', async () => {
  openListing()
  const sheet = renderSheet()
  act(() => pretendHost.lifecycle('onDisappear'))
  act(() => sheet.current!.showAddOns(curryCut, goesWith('100101')))
  act(() => pretendHost.lifecycle('onAppear'))
  await pass(1000)
  expect(sheet.current!.isAddOnVisible()).toBe(false)
})
