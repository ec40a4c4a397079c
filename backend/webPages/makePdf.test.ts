/*
 * Checks how makePdf writes letters that its font has or lacks.
 */
import { makePdf } from './makePdf'

// "á" is 225, octal 341. "Ł" has no simpler form and becomes a question mark.
test('a name is written in the letters of the font', () => {
  expect(makePdf('Siobhán O’Neill (Łucja)')).toContain(String.raw`(Siobh\341n O'Neill \(?ucja\)) Tj`)
})
