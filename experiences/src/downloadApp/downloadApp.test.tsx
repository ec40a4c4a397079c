/*
 * Pins which letters `capitalizeWords` raises: after a hyphen, yes; after an apostrophe, no.
 */
import { capitalizeWords } from './capitalizeWords'

test.each([
  ['ana maría', 'Ana María'],
  ['DeShawn', 'DeShawn'],
  ['anne-marie o’neil', 'Anne-Marie O’neil'],
  ['élan', 'Élan'],
  [undefined, ''],
])('%s is greeted as %s', (name, expected) => {
  expect(capitalizeWords(name)).toBe(expected)
})
