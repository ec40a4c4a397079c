/*
 * Checks the validators of the sign-up steps and the password rules as plain functions, without
 * rendering anything. Valid values must give no error, and each faulty value exactly the expected
 * text.
 */
import { passwordValidations } from './passwordValidations'
import { validateAccount, validateCode, validateLead, validatePhone } from './stepErrors'

const INVALID_DATE = 'Please enter a valid date (MM/DD/YYYY)'
const INVALID_PHONE = 'Required number format 999-999-9999'

/**
 * Valid in every field. The cases below change one field at a time, so an error can only come from
 * that field.
 */
const lead = { firstName: 'Ana', lastName: "O'Neil-Ray", email: 'ana@example.com', agreeTerms: true }
/**
 * The password "weak" breaks several of the password rules and still counts as valid here, because
 * validateAccount objects only to an empty one.
 */
const account = { dateOfBirth: '01/15/2019', mobile: '555-123-4567', password: 'weak' }

test('what is right has no errors', () => {
  const found = [
    validateLead(lead),
    // Keyboards of phones put a blank behind a word.
    validateLead({ ...lead, lastName: 'O’Neil', email: 'ana@example.com ' }),
    validateAccount(account),
    validateCode({ verificationCode: '012345' }),
    ...['055-123-4567', '0551234567'].map(phoneNumber => validatePhone({ phoneNumber })),
  ]
  // A validator may list a field with an empty result, so only real messages are counted.
  expect(found.flatMap(Object.values).filter(Boolean)).toEqual([])
})

test.each([
  [validateLead({ ...lead, firstName: '' }), 'Required'],
  [validateLead({ ...lead, lastName: 'José' }), "Name may include letters, spaces, -, and '"],
  [validateLead({ ...lead, email: 'ana@example' }), 'Please enter a valid email address'],
  // Keyboards of phones make a full stop of two blanks.
  [validateLead({ ...lead, email: 'ana@example.com.' }), 'Please enter a valid email address'],
  [validateLead({ ...lead, email: 'ana@example..com' }), 'Please enter a valid email address'],
  [validateLead({ ...lead, agreeTerms: false }), 'Required'],
  [validateAccount({ ...account, dateOfBirth: '01/15/2020' }), INVALID_DATE],
  [validateAccount({ ...account, dateOfBirth: '02/29/1981' }), INVALID_DATE],
  [validateAccount({ ...account, dateOfBirth: '01/1' }), INVALID_DATE],
  [validateAccount({ ...account, mobile: '055-123-4567' }), INVALID_PHONE],
  [validateAccount({ ...account, password: '' }), 'Required'],
  [validateCode({ verificationCode: '1234567' }), 'Verification code must be 6 digits'],
  [validatePhone({ phoneNumber: '' }), 'Required'],
  [validatePhone({ phoneNumber: '555-123' }), INVALID_PHONE],
])('each fault is named: %#', (errors, expected) => {
  // Comparing the whole list also proves that the untouched fields report nothing.
  expect(Object.values(errors).filter(Boolean)).toEqual([expected])
})

// The second column names the rules that a password fulfils, in the order of passwordValidations.
// "Brand new 1" has 11 characters with an uppercase letter, lowercase letters and a digit, but its
// blanks don't count as special characters, so minSpecial is absent.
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
