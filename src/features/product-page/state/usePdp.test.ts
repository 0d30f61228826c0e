import { act, renderHook, waitFor } from '@testing-library/react-native'
import { getPlatformValues } from '@/core/launch/PlatformValues'
import { Queries } from '@tests/setup/queries'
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
  const { result, rerender } = renderHook(usePdp, {
    initialProps: { productId: 'cod' },
    wrapper: Queries,
  })
  const now = () => [result.current.apiState, result.current.widgetsMap.header?.merchandiseName]
  const becomes = (...state: unknown[]) => waitFor(() => expect(now()).toEqual(state))

  rerender({ productId: 'sole' })
  await act(async () => answers.sole!(product('Sole')))
  await act(async () => answers.cod!(product('Cod')))
  await becomes('success', 'Sole')

  rerender({ productId: 'hake' })
  expect(now()).toEqual(['loading', undefined])
  await act(async () => answers.hake!({ message: 'No longer here' }))
  await becomes('error', undefined)
  expect(result.current.widgets).toBeUndefined()

  act(() => result.current.retry())
  await act(async () => answers.hake!(product('Hake')))
  await becomes('success', 'Hake')

  rerender({ productId: 'ling' })
  await act(async () => answers.ling!({ data: { widgets: [] } }))
  await becomes('success', undefined)
  expect(result.current.widgets).toEqual([])

  rerender({ productId: 'eel' })
  await act(async () => answers.eel!({ data: { widgets: [{ type: 'header', value: { title: null } }] } }))
  await becomes('error', undefined)
})
