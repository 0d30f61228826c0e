import { mastheadDistances } from './distances'

jest.mock('@/core/utils/screen', () => ({ screenWidth: 360 }))

test.each([
  [true, { height: 420, scrolledAway: 224, condensed: 139.95, strip: 82.05 }],
  [false, { height: 360, scrolledAway: 208, condensed: 123.95, strip: 88.05 }],
])(
  'a masthead with quick filters %s moves so far that its rows end up under the toolbar',
  (chips, expected) => {
    const distances = mastheadDistances({ isSearchEnabled: true, isFilterEnabled: chips }, 24)
    for (const [name, distance] of Object.entries(expected)) {
      expect(distances[name as keyof typeof distances]).toBeCloseTo(distance, 2)
    }
  },
)
