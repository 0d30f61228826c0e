import { addToCart, cardsDrawnOnAdd } from './addToCart'
import { androidBundle } from './androidBundle'
import { listingOpen, listingScroll } from './listing'
import { type Phone, screenFilled, shopListing, startPhone } from './phone'

const print = (name: string, ours: number, bare: number, show: (value: number) => string) =>
  console.log(`${name}: ${(ours / bare).toFixed(2)} (${show(ours)}, ${show(bare)})`)

const milliseconds = (value: number) => `${Math.round(value)} ms`
const percent = (value: number) => `${Math.round(value * 100)}%`
const kilobytes = (value: number) => `${Math.round(value / 1024)} kB`

const requestsBeforeProducts = (phone: Phone) =>
  phone.visit(shopListing(20), async (opened) => {
    const filledAt = (await screenFilled(opened)) + (await opened.page.evaluate(() => performance.timeOrigin))
    return (await phone.requests()).filter(({ at }) => at < filledAt).length
  })

async function measure(phone: Phone) {
  const open = await listingOpen(phone)
  print('listing-open', open.ours, open.bare, milliseconds)
  const scroll = await listingScroll(phone)
  print('listing-scroll', scroll.ours, scroll.bare, percent)
  const add = await addToCart(phone)
  print('add-to-cart', add.ours, add.bare, milliseconds)
  print('add-growth', add.ours500, add.ours, milliseconds)
  console.log(`tiles drawn again on one add: ${await cardsDrawnOnAdd(phone)}`)
  console.log(`requests before the first products: ${await requestsBeforeProducts(phone)}`)
}

async function run() {
  // All is built side by side, and before anything is measured.
  const [bundle, phone] = await Promise.all([androidBundle(), startPhone()])
  try {
    await measure(phone)
  } finally {
    await phone.close()
  }
  print('android-bundle', bundle.ours, bundle.bare, kilobytes)
}

void run()
