/*
 * Checks the tile layout on both sides of each breakpoint, and the colours by title length.
 */
import {
  calculateJustifyContent,
  calculateTileHeightPixels,
  calculateTileWidthPercentage,
  getColorForTile,
} from './tileLayout'

// A missing width defaults to 0 and gets two columns, not one.
test.each([
  [undefined, 48, 144, 'space-between'],
  [0, 48, 144, 'space-between'],
  [320, 99, 72, 'space-around'],
  [321, 48, 144, 'space-between'],
  [530, 48, 144, 'space-between'],
  [531, 32, 72, 'space-between'],
])('in a window of %s a tile takes %s %% and %s points', (window, width, height, justification) => {
  expect(calculateTileWidthPercentage(window)).toBe(width)
  expect(calculateTileHeightPixels(window)).toBe(height)
  expect(calculateJustifyContent(window)).toBe(justification)
})

test('the length of a title chooses its colour', () => {
  // There are six pairs of colours: 7 % 6 picks the second, 12 % 6 the first again.
  expect(['', 'a'.repeat(7), 'a'.repeat(12)].map(title => getColorForTile(title)[0])).toEqual([
    'linkTileBlueBackground',
    'linkTileGreenBackground',
    'linkTileBlueBackground',
  ])
})
