/*
 * Checks that `safeType` ignores case and parameters, and that SVG, HTML and a missing type all
 * get the fallback type.
 */
import { safeType } from './safeType'

test.each([
  ['image/png', 'image/png'],
  ['Application/PDF; charset=binary', 'application/pdf'],
  ['image/svg+xml', 'application/octet-stream'],
  ['text/html', 'application/octet-stream'],
  [null, 'application/octet-stream'],
])('a file of the type %s is opened as %s', (type, opened) => {
  expect(safeType(type)).toBe(opened)
})
