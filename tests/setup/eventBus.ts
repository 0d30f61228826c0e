import { getPlatformValues } from '@/core/launch/PlatformValues'

export const eventBusFetch = jest.fn()

/** Lets the test read the records that its pages post to the event bus. */
export function connectEventBus() {
  eventBusFetch.mockReset().mockImplementation(async () => Response.json({}))
  global.fetch = eventBusFetch
  getPlatformValues().setValue({ env: 'QA', instanceHashCode: 'screen-1', sharedTransactionId: 'NA' })
}

export const sentRecords = (): Record<string, any>[] =>
  eventBusFetch.mock.calls.map(([, { body }]) => JSON.parse(body))
