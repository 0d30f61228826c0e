/*
 * Maps names to ways an answer can go wrong, each taking over one intercepted request. Some reply
 * without asking the grocer, others let the request reach it.
 */
import type { Route } from 'playwright-core'

type Weather = (route: Route, later: Promise<void>) => Promise<void>

/**
 * Keys and array lengths stay, so { price: 5, tags: ["a"] } becomes { price: null, tags: [null] }.
 */
const withoutValues = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutValues)
  if (typeof value !== 'object' || value === null) return null
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, withoutValues(inner)]))
}

/** What can become of an answer on its way to the customer. */
export const weathers: Record<string, Weather> = {
  'answers 500': (route) => route.fulfill({ status: 500, json: { message: 'Internal Server Error' } }),
  'answers a web page': (route) =>
    route.fulfill({ contentType: 'text/html', body: '<html><h1>Sign in to this Wi-Fi</h1></html>' }),
  'answers an empty record': (route) => route.fulfill({ json: {} }),
  'answers an error with the status 200': (route) =>
    route.fulfill({ json: { status: 'error', message: 'We are counting our stock' } }),
  'answers nulls': async (route) => {
    const response = await route.fetch()
    await route.fulfill({ response, json: withoutValues(await response.json()) })
  },
  'answers after 8 seconds': async (route, later) => {
    // The station resolves this after moving the page's clock by 8000 ms, so the grocer hears of
    // the request only then.
    await later
    await route.continue()
  },
  // The grocer has done what it was asked to all the same.
  'never answers': async (route) => void (await route.fetch()),
}
