import { type Address, changeToldAddress, toldAddress } from '../enrollment/toldAddress'
import type { Person } from '../people'
import { personData } from '../personData'

const HOME: Address = {
  street1: '12 Harbor Street',
  street2: null,
  city: 'Oakland',
  state: 'CA',
  zip: '94607',
}

/** One that the app's form refuses until it is corrected. */
const LONG_ZIP = '94607-1234'

const sampleOf = personData(({ sampleEmail }): Address => ({
  ...HOME,
  ...(sampleEmail === 'reversal@example.com' && { zip: LONG_ZIP }),
}))

/** Where a person's orders go, unless they say otherwise. */
export const shippingAddressOf = (person: Person) => toldAddress(person, 'shipping') ?? sampleOf(person)

export const changeShippingAddress = (person: Person, address: Address) => {
  if (person.enrollment) changeToldAddress(person, 'shipping', address)
  else Object.assign(sampleOf(person), address)
}
