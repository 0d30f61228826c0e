import { act, renderHook } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { usePdp } from './usePdp'

const answers: Record<string, (answer: object) => void> = {}
beforeEach(() => {
  getPlatformValues().setValue({ env: 'QA' })
  global.fetch = jest.fn(
    (url) =>
      new Promise((resolve) => {
        answers[url.split('/').at(-1)] = (answer) => resolve(Response.json(answer))
      }),
  ) as jest.Mock
})

const product = (merchandiseName: string) => ({
  data: { widgets: [{ type: 'header', value: { merchandiseName } }] },
})

test('only the product that the page is about counts, and nothing of the one before it stays', async () => {
  const { result, rerender } = renderHook(usePdp, { initialProps: { productId: 'cod' } })
  const now = () => [result.current.apiState, result.current.widgetsMap.header?.merchandiseName]

  rerender({ productId: 'sole' })
  await act(async () => answers.sole!(product('Sole')))
  await act(async () => answers.cod!(product('Cod')))
  expect(now()).toEqual(['success', 'Sole'])

  rerender({ productId: 'hake' })
  expect(now()).toEqual(['loading', undefined])
  await act(async () => answers.hake!({ message: 'No longer here' }))
  expect(now()).toEqual(['error', undefined])
  expect(result.current.widgets).toBeUndefined()

  act(() => result.current.retry())
  await act(async () => answers.hake!(product('Hake')))
  expect(now()).toEqual(['success', 'Hake'])

  rerender({ productId: 'ling' })
  await act(async () => answers.ling!({ data: { widgets: [] } }))
  expect(result.current).toMatchObject({ apiState: 'success', widgets: [] })

  rerender({ productId: 'eel' })
  await act(async () => answers.eel!({ data: { widgets: [{ type: 'header', value: { title: null } }] } }))
  expect(now()).toEqual(['error', undefined])
})
