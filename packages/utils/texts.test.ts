/*
 * Checks capitalization for titles and for names, the search in names, and the trimming of form
 * values.
 */
import { capitalizeName, containsText, toTitleCase, trimTexts } from './texts'

test.each([
  ['all capitals', 'BLOOD PRESSURE', 'Blood Pressure'],
  ['spaces and lines', ' daily  log\nentry ', ' Daily  Log\nEntry '],
  ['words with signs', "(post-meal) DON'T 2ND", "(Post-meal) Don't 2nd"],
  ['accents', '¿ÚLTIMA lectura de élan?', '¿Última Lectura De Élan?'],
])('toTitleCase: %s', (_, text, expected) => {
  expect(toTitleCase(text)).toBe(expected)
})

test.each([
  ['ana maría', 'Ana María'],
  ['DeShawn', 'DeShawn'],
  ['anne-marie o’neil', 'Anne-Marie O’neil'],
  ['élan', 'Élan'],
  [undefined, ''],
  [null, ''],
])('%s is greeted as %s', (name, expected) => {
  // "DeShawn" must keep its inner capital, which `toTitleCase` would make small.
  expect(capitalizeName(name)).toBe(expected)
})

test.each([
  ['Jordan', 'jordan ', true],
  ['Jordan', '\u200Bjordan', true],
  ['Mary Ann', 'y a', true],
  ['Mary', 'mary ann', false],
  ['O’Neill', "o'n", true],
  ["O'Neill", 'O’Neill', true],
  ['Lucía', 'lucia', true],
  [undefined, '', true],
  [undefined, 'a', false],
])('the name %s is found by "%s": %s', (name, typed, isFound) => {
  // The blank after "jordan " has to be trimmed before the comparison, or the name wouldn't be
  // found. A blank within the typed text counts: "y a" matches across the two words of "Mary Ann".
  expect(containsText(name, typed)).toBe(isFound)
})

test('no text of a form keeps the blanks and invisible marks around it', () => {
  const day = new Date(0)
  const values = {
    name: 'Mary Ann ',
    subscriberId: { value: '\tA1 \u200B' },
    isPrimary: false,
    day,
    none: undefined,
  }
  // `day` must come back as the same date: rebuilt from its entries, of which a Date has none, it
  // would be an empty object.
  expect(trimTexts(values)).toEqual({ ...values, name: 'Mary Ann', subscriberId: { value: 'A1' } })
})
