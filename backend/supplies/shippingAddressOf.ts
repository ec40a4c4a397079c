import { type Address, changeEnteredAddress, enteredAddress } from '../enrollment/enteredAddress'
import type { Person } from '../people'
import { perPerson } from '../perPerson'

const SAMPLE_ADDRESS: Address = {
  street1: '12 Harbor Street',
  street2: null,
  city: 'Oakland',
  state: 'CA',
  zip: '94607',
}

/** The form in the app doesn't accept this postal code, so the person has to correct it. */
const LONG_ZIP = '94607-1234'

/** For people who haven't entered an address as an applicant. */
const sampleAddressOf = perPerson(({ sampleEmail }): Address => ({
  ...SAMPLE_ADDRESS,
  ...(sampleEmail === 'reversal@example.com' && { zip: LONG_ZIP }),
}))

/** The address to which a person's orders are sent, unless the order names another one. */
export const shippingAddressOf = (person: Person) =>
  enteredAddress(person, 'shipping') ?? sampleAddressOf(person)

export const changeShippingAddress = (person: Person, address: Address) => {
  if (person.enrollment) changeEnteredAddress(person, 'shipping', address)
  else Object.assign(sampleAddressOf(person), address)
}
