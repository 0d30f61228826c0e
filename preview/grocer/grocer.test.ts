/*
 * Drives the grocer over real HTTP and checks its carts, listings, steering and record of
 * requests. Each test gets a new grocer on its own port, so carts, records and pending
 * interventions don't carry over. The small helpers all go through `ask`, which sends one request
 * and resolves with status and body, or rejects when the connection breaks.
 */
import { createServer, request, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createGrocer } from './grocer'

let server: Server
beforeEach((done) => {
  // Port 0 lets the system choose a free one, which `ask` reads back from the server's address.
  server = createServer(createGrocer()).listen(0, '127.0.0.1', done)
})
afterEach((done) => {
  server.close(done)
})

const ask = (method: string, path: string, body?: object) =>
  new Promise<{ status?: number; body: any }>((resolve, reject) => {
    const { port } = server.address() as AddressInfo
    const content = JSON.stringify(body ?? {})
    const headers = { 'content-length': Buffer.byteLength(content) }
    // Without a shared agent no idle connection stays open, which could hold up `server.close`
    // after the test.
    request({ port, method, path: `/grocer${path}`, agent: false, headers }, async (response) => {
      let text = ''
      for await (const chunk of response) text += chunk
      // `send` writes exactly this type for JSON; anything else, such as a web page, stays text.
      const isJson = response.headers['content-type'] === 'application/json'
      resolve({ status: response.statusCode, body: isJson ? JSON.parse(text) : text })
    })
      .on('error', reject)
      .end(content)
  })

const readCart = async (customer: string) =>
  (await ask('GET', `/Cart/external/v2/carts?customer_key=${customer}`)).body.data

/**
 * Writes to ann's cart and hands back the whole body, so that a refusal can be read too.
 */
const setQuantity = async (product_id: string, quantity: number) =>
  (await ask('PUT', '/Cart/v1/update-cart/', { customer_key: 'ann', product_id, quantity })).body

const list = async (query: string, filter: object[] = []) =>
  (await ask('POST', `/DiscoveryBFF/api/v1/filter?${query}`, { filter })).body.data.products

describe('the cart', () => {
  test('is remembered for each customer and adds its subtotal up', async () => {
    // Id and price come from the listing itself, so the test doesn't depend on a particular
    // product.
    const [{ products }] = (await list('cat_id=10&size=1')).data
    const { variantId, discountedPrice } = products[0]
    await setQuantity(variantId, 3)

    expect(await readCart('ann')).toMatchObject({
      products: [{ product_id: variantId, quantity: 3 }],
      cart_order_charges: [{ key: 'subtotal', value: 3 * discountedPrice }],
    })
    expect((await readCart('bob')).products).toEqual([])

    await ask('DELETE', '/Cart/external/v2/carts/product', { customer_key: 'ann', product_id: variantId })
    expect((await readCart('ann')).products).toEqual([])
  })

  test('refuses more than there is and keeps what it held', async () => {
    await setQuantity('101110', 2)

    // One more than the 10 that the refusal names.
    expect(await setQuantity('101110', 11)).toEqual({
      status: 'error',
      error: expect.stringMatching(/Only 10/),
    })
    expect((await readCart('ann')).products).toMatchObject([{ quantity: 2 }])
  })
})

describe('a listing', () => {
  test('hands out every row once over its pages', async () => {
    // Asked first for the count and the page size: 45 rows at 20 a page would make three pages, 0
    // to 2.
    const { totalCount, size } = await list('cat_id=10&size=20&page=0&groupEnabled=true')
    const pages = await Promise.all(
      Array.from({ length: Math.ceil(totalCount / size) }, (_, page) =>
        list(`cat_id=10&size=20&page=${page}&groupEnabled=true`),
      ),
    )
    const rows = pages.flatMap(({ data }) => data)
    // A row can hold several products, so ids are gathered across rows; a repeated one would make
    // the set below smaller than the list.
    const ids = rows.flatMap(({ products }) => products.map(({ variantId }: any) => variantId))

    expect(rows).toHaveLength(totalCount)
    expect(new Set(ids).size).toBe(ids.length)
    expect(rows.some(({ type }) => type === 'group')).toBe(true)
  })

  test('narrows to a sub-category and to the chosen filters', async () => {
    const onOffer = [
      { id: 222, sub_id: [101] },
      { id: 2, sub_id: [200] },
    ]
    const { data } = await list('cat_id=10&size=100', onOffer)

    // Without this an empty listing would pass, since the loop would check nothing.
    expect(data.length).toBeGreaterThan(0)
    for (const { products } of data) {
      expect(products[0].variantId).toMatch(/^101/)
      expect(products[0].discountPercentage).toBeGreaterThan(0)
    }
  })

  test('has a category with 500 products on its first page', async () => {
    // The page size asked for is 20, yet 500 rows are expected.
    expect((await list('cat_id=9500&size=20')).data).toHaveLength(500)
  })
})

describe('told what to do next', () => {
  test('it answers so as often as asked, and only on that path', async () => {
    await ask('POST', '/-/next', {
      service: 'L2',
      path: '/homepage',
      status: 500,
      body: { oops: true },
      times: 2,
    })
    const tree = () => ask('GET', '/L2/api/homepage/category/tree?hub_id=4')

    // Another path of the same service must not use up either of the two turns, so the tree still
    // fails twice and then recovers.
    expect((await ask('GET', '/L2/api/wallet/balance')).status).toBe(200)
    expect(await tree()).toEqual({ status: 500, body: { oops: true } })
    expect((await tree()).status).toBe(500)
    expect((await tree()).status).toBe(200)
  })

  test('it can send a web page, or nothing at all', async () => {
    // Each of these meets one request, in the order they were added: first the page, then the
    // dropped connection.
    await ask('POST', '/-/next', { service: 'Cart', body: '<h1>Sorry</h1>' })
    await ask('POST', '/-/next', { service: 'Cart', drop: true })

    expect((await ask('GET', '/Cart/external/v2/carts')).body).toBe('<h1>Sorry</h1>')
    await expect(ask('GET', '/Cart/external/v2/carts')).rejects.toThrow()
  })
})

test('lists what came in, until it starts afresh', async () => {
  await setQuantity('101110', 1)
  const { body: requests } = await ask('GET', '/-/requests')
  // Matching an array also compares its length, so this shows that the steering call itself isn't
  // recorded.
  expect(requests).toMatchObject([
    { service: 'Cart', method: 'PUT', path: '/v1/update-cart/', body: { product_id: '101110', quantity: 1 } },
  ])

  await ask('POST', '/-/reset')
  // Looked at before the cart is read, because that read would be recorded as well.
  expect((await ask('GET', '/-/requests')).body).toEqual([])
  expect((await readCart('ann')).products).toEqual([])
})
