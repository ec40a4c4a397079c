import { passwordValidations } from './passwordValidations'
import { accountErrors, codeErrors, leadErrors, phoneErrors } from './stepErrors'

const INVALID_DATE = 'Please enter a valid date (MM/DD/YYYY)'
const INVALID_PHONE = 'Required number format 999-999-9999'

const lead = { firstName: 'Ana', lastName: "O'Neil-Ray", email: 'ana@example.com', agreeTerms: true }
const account = { dateOfBirth: '01/15/2019', mobile: '555-123-4567', password: 'weak' }

test('what is right has no errors', () => {
  const found = [
    leadErrors(lead),
    // Keyboards of phones put a blank behind a word.
    leadErrors({ ...lead, lastName: 'O’Neil', email: 'ana@example.com ' }),
    accountErrors(account),
    codeErrors({ verificationCode: '012345' }),
    ...['055-123-4567', '0551234567'].map(phoneNumber => phoneErrors({ phoneNumber })),
  ]
  expect(found.flatMap(Object.values).filter(Boolean)).toEqual([])
})

test.each([
  [leadErrors({ ...lead, firstName: '' }), 'Required'],
  [leadErrors({ ...lead, lastName: 'José' }), "Name may include letters, spaces, -, and '"],
  [leadErrors({ ...lead, email: 'ana@example' }), 'Please enter a valid email address'],
  // Keyboards of phones make a full stop of two blanks.
  [leadErrors({ ...lead, email: 'ana@example.com.' }), 'Please enter a valid email address'],
  [leadErrors({ ...lead, email: 'ana@example..com' }), 'Please enter a valid email address'],
  [leadErrors({ ...lead, agreeTerms: false }), 'Required'],
  [accountErrors({ ...account, dateOfBirth: '01/15/2020' }), INVALID_DATE],
  [accountErrors({ ...account, dateOfBirth: '02/29/1981' }), INVALID_DATE],
  [accountErrors({ ...account, dateOfBirth: '01/1' }), INVALID_DATE],
  [accountErrors({ ...account, mobile: '055-123-4567' }), INVALID_PHONE],
  [accountErrors({ ...account, password: '' }), 'Required'],
  [codeErrors({ verificationCode: '1234567' }), 'Verification code must be 6 digits'],
  [phoneErrors({ phoneNumber: '' }), 'Required'],
  [phoneErrors({ phoneNumber: '555-123' }), INVALID_PHONE],
])('each fault is named: %#', (errors, expected) => {
  expect(Object.values(errors).filter(Boolean)).toEqual([expected])
})

test.each([
  ['', []],
  ['Ñ é', []],
  ['abcdefgh', ['min', 'minLower']],
  ['A1~', ['minUpper', 'minNumber', 'minSpecial']],
  ['Brand new 1', ['min', 'minUpper', 'minLower', 'minNumber']],
])('%j follows these rules of passwords: %j', (password, expected) => {
  expect(passwordValidations.filter(({ predicate }) => predicate(password)).map(({ id }) => id)).toEqual(
    expected,
  )
})
