/*
 * Checks which source gives the name: one name in the record is enough to leave the profile's full
 * name unused.
 */
import { nameOnLabOrder } from './nameOnLabOrder'

test.each([
  [{ firstName: 'Ana', lastName: 'Lake' }, 'Kim Ray', 'Ana', 'Lake'],
  [{ firstName: 'Ana' }, 'Kim Ray', 'Ana', undefined],
  [{}, 'Kim de Ray', 'Kim', 'Ray'],
  [null, ' Kim ', 'Kim', 'Kim'],
  [null, null, undefined, undefined],
])('%j and %j give %s %s', (applicant, fullName, applicantFirstName, applicantLastName) => {
  expect(nameOnLabOrder(applicant, fullName)).toEqual({ applicantFirstName, applicantLastName })
})
