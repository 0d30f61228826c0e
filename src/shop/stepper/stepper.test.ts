import { pretendHost } from '@tests/setup/host'
import { createStepper } from './stepper'

const BURST = 200

beforeEach(() => jest.useFakeTimers())

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

/** A cart that answers when the test says so. */
function slowCart() {
  const answers: ((isTaken: boolean) => void)[] = []
  const ask = jest.fn((_quantity: number) => new Promise<boolean>((answer) => answers.push(answer)))
  return {
    ask,
    async answer(isTaken: boolean) {
      answers.shift()!(isTaken)
      await pass(0)
    },
  }
}

test('a burst of taps is one step, asked for as the quantity after it', async () => {
  const { ask, answer } = slowCart()
  const stepper = createStepper(2)
  for (let tap = 0; tap < 5; tap += 1) {
    stepper.plus(ask)
    await pass(BURST - 1)
  }
  expect(ask).not.toHaveBeenCalled()

  await pass(1)
  expect(ask.mock.calls).toEqual([[3]])
  expect(pretendHost.calls).toHaveLength(1)
  expect(stepper.getState()).toMatchObject({ count: 3, countBefore: 2, isBusy: true, isOpen: true })

  await answer(true)
  expect(stepper.getState()).toMatchObject({ count: 3, countBefore: 2, isBusy: false, isOpen: true })
})

test.each([
  ['is refused', async () => false],
  ['fails', () => Promise.reject('Request failed')],
  ['has nobody to ask', undefined],
])('a step that %s is undone', async (_, ask) => {
  const stepper = createStepper(1)
  stepper.plus(ask)
  await pass(BURST)
  expect(stepper.getState()).toMatchObject({ count: 1, countBefore: 1, isBusy: false, isOpen: true })

  stepper.minus(ask)
  await pass(BURST)
  expect(stepper.getState()).toMatchObject({ count: 1, countBefore: 1, isBusy: false, isOpen: true })
})

test('a refused step leaves alone what the cart has said meanwhile', async () => {
  const { ask, answer } = slowCart()
  const stepper = createStepper(1)
  stepper.plus(ask)
  await pass(BURST)
  stepper.follow(4)
  await answer(false)
  expect(stepper.getState()).toMatchObject({ count: 4, countBefore: 1, isBusy: false, isOpen: true })
})

test('a step that was added to more than the customer could see shows how many there are', async () => {
  const stepper = createStepper()
  stepper.plus(async () => 4)
  await pass(BURST)
  expect(stepper.getState()).toMatchObject({ count: 4, countBefore: 0, isBusy: false })
})

test('the count never falls below nothing', async () => {
  const { ask, answer } = slowCart()
  const stepper = createStepper()
  stepper.minus(ask)
  await pass(BURST)
  expect(ask).not.toHaveBeenCalled()

  stepper.plus(ask)
  await pass(BURST)
  stepper.minus(ask)
  await pass(BURST)
  await answer(false)
  expect(stepper.getState().count).toBe(0)
})

test('a step that is not ahead waits for its owner', async () => {
  const { ask, answer } = slowCart()
  const stepper = createStepper(1, { isAhead: false })
  stepper.plus(ask)
  await pass(BURST)
  expect(ask).toHaveBeenCalledWith(2)
  expect(stepper.getState()).toMatchObject({ count: 1, isBusy: true })

  stepper.follow(2)
  await answer(true)
  expect(stepper.getState()).toMatchObject({ count: 2, countBefore: 1, isBusy: false })
})
