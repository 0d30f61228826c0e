import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { ATCButton } from './ATCButton'

const BURST = 200
const ROLL = 500

type Props = ComponentProps<typeof ATCButton>

function show(props: Props) {
  const client = new QueryClient()
  const control = (given: Props) => (
    <QueryClientProvider client={client}>
      <ATCButton {...given} />
    </QueryClientProvider>
  )
  render(control(props))
  return (given: Props) => screen.rerender(control(given))
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

beforeEach(() => jest.useFakeTimers())

test('a burst of taps is one step, asked for as the quantity after it', async () => {
  const addToCart = jest.fn().mockResolvedValue(true)
  show({ addToCart })
  press('Add')
  await pass(150)
  press('Add')
  await pass(BURST)
  press('Add one')
  press('Add one')
  await pass(BURST + ROLL)

  expect(addToCart.mock.calls).toEqual([[1], [2]])
  expect(screen.getByText('2')).toBeOnTheScreen()
})
