import { NavigationService, type StackHandle } from '@/core/navigation/NavigationService'

/** Puts the pages on an in-app stack that answers as given, until the test ends. */
export function standOn(stack: Partial<StackHandle>) {
  NavigationService.ref = { isReady: () => true, ...stack } as StackHandle
}

afterEach(() => {
  NavigationService.ref = null
})
