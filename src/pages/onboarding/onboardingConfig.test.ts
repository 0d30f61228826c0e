import { sizeFor } from './onboardingConfig'

test.each([
  [300, 420],
  [320, 320],
  [360, 320],
  [361, 360],
  [420, 360],
  [421, 420],
])('a screen %i points wide plays the videos of size %i', (width, size) => {
  expect(sizeFor(width)).toBe(size)
})
