/** Presets for the animation engine: a timing, or else a spring. */
export const animations = {
  '100ms': { type: 'timing', duration: 100 },
  '200ms': { type: 'timing', duration: 200 },
  bouncy: { damping: 9, mass: 0.9, stiffness: 150 },
  lazy: { damping: 18, stiffness: 50 },
  medium: { damping: 15, stiffness: 120, mass: 1 },
  slow: { damping: 15, stiffness: 40 },
  quick: { damping: 20, mass: 1.2, stiffness: 250 },
  tooltip: { damping: 10, mass: 0.9, stiffness: 100 },
} as const
