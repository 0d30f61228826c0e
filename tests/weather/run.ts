import { rmSync } from 'node:fs'
import { chromium } from 'playwright-core'
import type { HostPlatform } from '@/core/host/types'
import { buildSite } from '../../preview/server/build'
import { findChromium } from '../browser/chromium'
import { openStation, pictures, type Case } from './station'
import { visits } from './visits'
import { weathers } from './weathers'

/** One page alone, and its cases with all these words: `npm run test:weather -- "All categories" never`. */
const [title = '', ...words] = process.argv.slice(2)
const platform: HostPlatform = process.env.PLATFORM === 'ios' ? 'ios' : 'android'
const wanted = visits.filter((visit) => visit.title.includes(title)).map((visit) => ({ ...visit, platform }))

/** The same request of the same page fails in the same way, whichever order or product it is about. */
const kindOf = ({ visit, request, weather }: Case) =>
  [visit.page, visit.act, request?.replace(/\d{3,}/g, ''), weather].join(' ')

async function runAll() {
  const site = buildSite()
  const browser = await chromium.launch({ executablePath: findChromium() })
  const stations = await Promise.all(Array.from({ length: 6 }, () => openStation(browser, site)))
  rmSync(pictures, { recursive: true, force: true })

  /** Each station takes the next case as soon as it is done with one. */
  async function playAll<One extends Case>(
    all: One[],
    tell: (one: One, faults: string[], requests: string[]) => void,
  ) {
    const waiting = all.values()
    const playOn = async (play: (typeof stations)[0]) => {
      for (const one of waiting) {
        const { faults, requests } = await play(one)
        tell(one, faults, requests)
      }
    }
    await Promise.all(stations.map(playOn))
  }

  const cases: (Case & { usual: string[] })[] = []
  await playAll(
    wanted.map((visit) => ({ name: visit.title, visit })),
    ({ visit }, usual, requests) => {
      for (const request of requests)
        for (const weather of Object.keys(weathers))
          cases.push({ name: `${visit.title}, ${request} ${weather}`, visit, request, weather, usual })
    },
  )

  const kinds = new Set<string>()
  const isNew = (one: Case) => !kinds.has(kindOf(one)) && kinds.add(kindOf(one))
  const chosen = cases
    .filter((one) => one.weather === 'answers nulls' || isNew(one))
    .filter(({ name }) => words.every((word) => name.includes(word)))
  console.log(`${chosen.length} cases of bad weather on ${wanted.length} pages, on ${platform}`)

  async function failedOf(tried: typeof chosen) {
    const failed: ((typeof chosen)[0] & { faults: string[] })[] = []
    await playAll(tried, (one, faults) => {
      // What is so in fair weather too, such as a payment that the page still waits for, is no fault of the weather.
      const news = faults.filter((fault) => !one.usual.includes(fault))
      if (news.length > 0) failed.push({ ...one, faults: news })
    })
    return failed
  }

  // A busy machine can starve a page: what failed must fail again.
  const failed = await failedOf(await failedOf(chosen))
  for (const { name, faults } of failed) console.log(`${name}: ${faults.join('; ')}`)
  console.log(`${failed.length} failed. How each case ended is to be seen in ${pictures}`)
  process.exit(failed.length > 0 ? 1 : 0)
}

void runAll()
