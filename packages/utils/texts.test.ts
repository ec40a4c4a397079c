import { capitalizeWords, toTitleCase } from './texts'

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
])('%s is greeted as %s', (name, expected) => {
  expect(capitalizeWords(name)).toBe(expected)
})
