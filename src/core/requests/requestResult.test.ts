import { getPlatformValues } from '../launch/PlatformValues'
import { fetchAccepted, requestResult, toResult } from './requestResult'

test.each<[string, unknown, object]>([
  ['a text', { error: 'Not for you' }, { message: 'Not for you' }],
  ['a record', { error: { message: 'Sold out', code: 7 } }, { message: 'Sold out', code: 7 }],
  [
    'a list with codes',
    { errors: [{ code: 206, message: 'Only 2 left' }], data: [] },
    { message: 'Only 2 left', code: 206, body: { data: [] } },
  ],
  ['its status', { status: 'error', message: 'Wrong code' }, { message: 'Wrong code' }],
  ['a status in capitals', { status: 'FAILED', message: 'Paid already' }, { message: 'Paid already' }],
  ['a status that is a code', { status: 409, message: 'Paid already' }, { message: 'Paid already' }],
  ['having no success', { success: false, message: 'Paid already' }, { message: 'Paid already' }],
  [
    'the status of a merge',
    { statusMessage: 'error', data: { title: 'T' } },
    { body: { data: { title: 'T' } } },
  ],
  ['its own status code', { statusCode: 409, message: 'Paid already' }, { message: 'Paid already' }],
  ['an error without words', { error: true }, { message: 'Something went wrong' }],
  ['nothing', null, { message: 'Something went wrong' }],
])('an answer refuses by %s, whatever its HTTP status', (_, body, refusal) => {
  expect(toResult(body)).toMatchObject({ status: 'error', ...refusal })
})

test('an answer that only mentions errors is a success, and comes without nulls', () => {
  const body = { errors: [], error: null, message: 'Done', data: { rank: null, id: 'a' } }
  expect(toResult(body)).toEqual({
    status: 'success',
    data: { errors: [], message: 'Done', data: { id: 'a' } },
  })
})

test.each([
  [500, '{"message":"Busy"}', 'Busy'],
  [502, '<html>', 'Something went wrong'],
  [200, '', 'Something went wrong'],
])('the status %i with the body %j is a refusal', async (status, body, message) => {
  getPlatformValues().setValue({ env: 'QA' })
  global.fetch = jest.fn(async () => new Response(body, { status }))
  expect(await requestResult({ service: 'Cart' })).toMatchObject({ status: 'error', message })
  await expect(fetchAccepted({ service: 'Cart' })).rejects.toThrow(`Cart refused a request: ${status}`)
})

test('a service that never answers has refused after half a minute', async () => {
  jest.useFakeTimers()
  getPlatformValues().setValue({ env: 'QA' })
  global.fetch = jest.fn(() => new Promise<Response>(() => {}))
  const result = requestResult({ service: 'Cart' })
  await jest.advanceTimersByTimeAsync(30_000)
  expect(await result).toMatchObject({ status: 'error', message: 'Something went wrong' })
})
