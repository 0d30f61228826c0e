import { placeTooltip } from './placeTooltip'

const bubble = { width: 100, height: 40 }
const icon = { x: 172, y: 300, width: 16, height: 16 }

test.each([
  ['over an icon in the middle', icon, { left: 130, top: 244, arrowLeft: 42, isAbove: true }],
  ['at the left edge', { ...icon, x: 2 }, { left: 20, top: 244, arrowLeft: 20, isAbove: true }],
  ['at the right edge', { ...icon, x: 340 }, { left: 240, top: 244, arrowLeft: 84, isAbove: true }],
  [
    'below an icon without room over it',
    { ...icon, y: 67 },
    { left: 130, top: 99, arrowLeft: 42, isAbove: false },
  ],
])('%s', (_, box, place) => {
  expect(placeTooltip(box, bubble, 360)).toEqual(place)
})
