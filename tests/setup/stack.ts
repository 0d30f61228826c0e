import { ground } from '@/core/screens/hostScreens'

const { stack: unused } = ground

/** Puts the pages on an in-app stack that answers as given, until the test ends. */
export function standOn(stack: Partial<typeof unused>) {
  ground.stack = { ...unused, isReady: () => true, ...stack }
}

afterEach(() => {
  ground.stack = unused
})
