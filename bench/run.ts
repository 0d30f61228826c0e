import { androidBundle } from './androidBundle'
import type { Compared } from './compare'
import { listingOpen, listingOpenSlow, pageOpen } from './open'
import { onPhone, shopPage } from './phone'
import { listingScroll } from './scroll'
import { searchType } from './search'
import { startSite } from './site'
import { tapOnAdd } from './tap'

const milliseconds = (value: number) => `${Math.round(value)} ms`
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`
const percent = (value: number) => `${(value * 100).toFixed(1)}%`

function print(results: Record<string, Compared>) {
  for (const [name, { ours, bare, scatter, rounds }] of Object.entries(results)) {
    const relation = `${(ours / bare).toFixed(2)} ± ${scatter.toFixed(2)}`
    console.log(`${name}: ${relation} (${milliseconds(ours)}, ${milliseconds(bare)}; ${rounds} rounds)`)
  }
}

const product = shopPage('Productpage', { productId: '201130' })
const cart = shopPage('cartPage', { data: { customerKey: 'customer-full' } })

async function run() {
  // All is built before anything is measured.
  const bundle = await androidBundle()
  const { origin, close } = await startSite()

  print(await onPhone(origin, tapOnAdd))
  print(await onPhone(origin, listingOpen))
  print(await onPhone(origin, listingOpenSlow))

  const { shown, distance } = await onPhone(origin, listingScroll)
  console.log(`listing-scroll: ${percent(1 - shown.ours)} blank, the bare list ${percent(1 - shown.bare)}`)
  console.log(`  over ${Math.round(distance.ours)} and ${Math.round(distance.bare)} points`)

  print(await onPhone(origin, (phone) => pageOpen(phone, 'product-open', product)))
  print(await onPhone(origin, (phone) => pageOpen(phone, 'cart-open', cart)))
  print(await onPhone(origin, searchType))
  close()

  console.log(`android-bundle: ${kilobytes(bundle.ours)}, an empty app ${kilobytes(bundle.empty)}`)
  console.log(
    `  its heaviest packages: ${bundle.packages.map(([name, bytes]) => `${name} ${kilobytes(bytes)}`).join(', ')}`,
  )
}

void run()
