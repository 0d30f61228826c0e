/*
 * Runs the measurements named on the command line, one after the other, and prints how ours
 * compares with the bare page. One site serves them: run starts it, hands its origin to each
 * measurement and closes it after the last. Most of them pass what they get to print, while the
 * bundle needs no site and writes out its sizes itself.
 */
import { androidBundle } from './androidBundle'
import type { Compared } from './compare'
import { listingOpen, pageOpen } from './open'
import { shopPage } from './phone'
import { listingScroll } from './scroll'
import { searchType } from './search'
import { startSite } from './site'
import { tapOnAdd } from './tap'

const milliseconds = (value: number) => `${Math.round(value)} ms`
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`
const percent = (value: number) => `${(value * 100).toFixed(1)}%`

/**
 * With ours 300, bare 200 and relations from 1.4 to 1.7, a line reads "1.50 (1.40 to 1.70), 300 ms
 * beside 200 ms".
 */
function print(results: Record<string, Compared>, inUnits = milliseconds) {
  for (const [name, { ours, bare, relations }] of Object.entries(results)) {
    // The ends of the list are taken as the range, so relations must come in rising order and hold
    // at least one entry.
    const [lowest, highest] = [relations[0]!, relations.at(-1)!].map((relation) => relation.toFixed(2))
    console.log(
      `  ${name}: ${(ours / bare).toFixed(2)} (${lowest} to ${highest}), ${inUnits(ours)} beside ${inUnits(bare)}`,
    )
  }
}

const product = shopPage('Productpage', { productId: '201130' })
const cart = shopPage('cartPage', { data: { customerKey: 'customer-full' } })

type Measurement = { title: string; run: (origin: string) => Promise<void> }

const measurements: Record<string, Measurement> = {
  listing: {
    title: 'opening a listing, until products fill the screen',
    run: async (origin) => print(await listingOpen(origin)),
  },
  product: {
    title: 'opening a product, until all that shows of it is there',
    run: async (origin) => print(await pageOpen(origin, product)),
  },
  cart: {
    title: 'opening a full cart, until all that shows of it is there',
    run: async (origin) => print(await pageOpen(origin, cart)),
  },
  tap: {
    title: 'a tap on "Add"',
    run: async (origin) => print(await tapOnAdd(origin)),
  },
  search: {
    title: 'a keystroke over 100 results',
    run: async (origin) => print(await searchType(origin)),
  },
  scroll: {
    title: 'flinging through 500 products',
    async run(origin) {
      // Two calls, because print knows one unit at a time: a share of 0.973 becomes 97.3%, a
      // distance a plain number.
      const { shown, distance } = await listingScroll(origin)
      print({ 'of the list shows products': shown }, percent)
      print({ 'points run through': distance }, (points) => String(Math.round(points)))
    },
  },
  bundle: {
    title: 'what the Android app loads',
    async run() {
      const { ours, empty, packages } = await androidBundle()
      console.log(`  ${kilobytes(ours)}, an empty app ${kilobytes(empty)}`)
      console.log(
        `  heaviest packages: ${packages.map(([name, bytes]) => `${name} ${kilobytes(bytes)}`).join(', ')}`,
      )
    },
  },
}

async function run(names: string[]) {
  const { origin, close } = await startSite()
  console.log(
    'Ours to the bare page on a processor slowed down four times: medians, and the range over the browsers',
  )
  for (const name of names) {
    const { title, run } = measurements[name]!
    console.log(`${name}: ${title}`)
    await run(origin)
  }
  close()
}

/**
 * The first two arguments are the runtime and the script. Names have to be keys of the table;
 * without any, the whole table runs in its written order.
 */
const named = process.argv.slice(2)
void run(named.length > 0 ? named : Object.keys(measurements))
