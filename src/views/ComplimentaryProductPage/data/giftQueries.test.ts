import { QueryClient } from '@tanstack/react-query'
import { openGrocer } from '@tests/setup/grocer'
import { startHost } from '@tests/setup/host'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import {
  addGiveawayProductToCartQuery,
  giveawayProductCollectionQuery,
  onGiveawayProductAddedToCartQuery,
} from './giftQueries'

const grocer = openGrocer()
const lastRequest = async () => (await grocer.requests()).at(-1)

const query = <Result>(descriptor: { queryKey: unknown[]; queryFn: () => Promise<Result> }) =>
  new QueryClient({ defaultOptions: { queries: { retry: false } } }).fetchQuery(descriptor)

const gift = {
  baseUrl: '/grocer/Cart/',
  headers: { hubid: 4 },
  payload: { product_id: '701110', quantity: 1 },
}

test('a gift is picked, put into the cart of the checkout in force, and stamped', async () => {
  const { data } = await query(giveawayProductCollectionQuery('/grocer/Promotion/', { hubId: 4 }))
  const product_id = data?.benefits?.products?.[0]?.productId

  getPlatformValues().setValue({ ABConfig: { new_cartpage_product_card: { variant: 'test' } } })
  await addGiveawayProductToCartQuery({ ...gift, payload: { product_id } })
  expect(await lastRequest()).toMatchObject({
    method: 'PUT',
    path: '/checkout/v3/cart',
    body: { product_id },
  })

  startHost('android', { config: { android_checkout_v3_enable: false } })
  await addGiveawayProductToCartQuery(gift)
  expect((await lastRequest()).path).toBe('/checkout/v2/cart')

  const payload = { identifierId: product_id }

  const stamp = { baseUrl: '/grocer/Promotion/', headers: {}, query: { leverType: 'giveaway' }, payload }
  const answer = await onGiveawayProductAddedToCartQuery(stamp)
  expect(answer.data?.benefits?.product?.productId).toBe(product_id)
})
