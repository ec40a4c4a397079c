/*
 * Checks the renaming of keys in both directions: bodies on their way out, compared as parsed
 * JSON, and answers on their way in.
 */
import { formatBody, formatResponse } from './keyCase'

test('a body goes out with snake case keys at every depth, its values as they are', () => {
  const date = new Date(0)
  const body = {
    firstName: 'AnaMaría',
    homeAddress1: [{ zipCode: null }],
    at: { startDate: date },
    left: undefined,
  }
  // `left` is missing here because `JSON.stringify` drops undefined fields, while null stays.
  expect(JSON.parse(formatBody(body) as string)).toEqual({
    first_name: 'AnaMaría',
    home_address_1: [{ zip_code: null }],
    at: { start_date: date.toISOString() },
  })
  expect(formatBody(undefined)).toBe('{}')
  const form = new FormData()
  expect(formatBody(form)).toBe(form)
})

// `__i18n_lang` splits into i, 18, n and lang, which join to `i18NLang`. One underscore goes back
// in front, however many there were.
test.each([
  [
    { first_name: 'a_b', tasks: [{ is_complete: true }, 'a_b', null] },
    { firstName: 'a_b', tasks: [{ isComplete: true }, 'a_b', null] },
  ],
  [
    { _type: 1, __i18n_lang: 2, alreadyCamel: 3, nq_type_2: 4, address_1: 5, photoURL: 6 },
    { _type: 1, _i18NLang: 2, alreadyCamel: 3, nqType2: 4, address1: 5, photoUrl: 6 },
  ],
  [[{ a_b: 1 }], [{ aB: 1 }]],
  [[], []],
  [null, {}],
  ['', {}],
])('the answer %j becomes %j', (answer, read) => {
  expect(formatResponse(answer)).toEqual(read)
})
