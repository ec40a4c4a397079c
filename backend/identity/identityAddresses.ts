import type { IdentityAddress } from '@zelto/wire/identity'
import { type Address, changeEnteredAddress, enteredAddress } from '../enrollment/enteredAddress'
import type { Person } from '../people'
import { perPerson } from '../perPerson'
import { changeShippingAddress, shippingAddressOf } from '../supplies/shippingAddressOf'

const toIdentityAddress = (
  { street1, street2, city, state, zip }: Address,
  type: 'home' | 'shipping',
): IdentityAddress => ({
  address_1: street1 ?? '',
  ...(street2 && { address_2: street2 }),
  city: city ?? '',
  province: state ?? '',
  postal_code: zip ?? '',
  type,
})

const fromIdentityAddress = (address: IdentityAddress): Address => ({
  street1: address.address_1 ?? null,
  street2: address.address_2 || null,
  city: address.city ?? null,
  state: address.province ?? null,
  zip: address.postal_code ?? null,
})

const BILLING: IdentityAddress = {
  address_1: 'PO Box 118',
  city: 'Oakland',
  province: 'CA',
  postal_code: '94604',
  type: 'billing',
}

const OLD_HOME: IdentityAddress = {
  address_1: '400 Alder Street',
  address_2: 'Suite 9',
  city: 'Portland',
  province: 'Oregon',
  postal_code: '97205',
  type: 'home',
}

const sampleAddressesOf = (person: Person): IdentityAddress[] => {
  if (person.sampleEmail === 'reversal@example.com')
    return [toIdentityAddress(shippingAddressOf(person), 'home'), BILLING]
  return person.sampleEmail === 'diabetes@example.com' ? [OLD_HOME] : []
}

/** The addresses that only staff see. The app has its own place for the shipping address, and for an applicant's home address. */
const staffAddressesOf = perPerson(person => ({ addresses: sampleAddressesOf(person) }))

/** All addresses of a person. The home address of an applicant comes first, and the shipping address last. */
export const identityAddressesOf = (person: Person): IdentityAddress[] => {
  const enteredHome = enteredAddress(person, 'home')
  return [
    ...(enteredHome?.street1 ? [toIdentityAddress(enteredHome, 'home')] : []),
    ...staffAddressesOf(person).addresses,
    toIdentityAddress(shippingAddressOf(person), 'shipping'),
  ]
}

/** Replaces a person's addresses. Those that the app has, too, are changed there, and stay as they are if they weren't sent. */
export const changeIdentityAddresses = (person: Person, addresses: IdentityAddress[]) => {
  const shipping = addresses.find(({ type }) => type === 'shipping')
  if (shipping) changeShippingAddress(person, fromIdentityAddress(shipping))

  // Only people who have applied in the app have entered a home address there.
  const enteredHome = person.enrollment && addresses.find(({ type }) => type === 'home')
  if (enteredHome) changeEnteredAddress(person, 'home', fromIdentityAddress(enteredHome))

  staffAddressesOf(person).addresses = addresses.filter(each => each !== shipping && each !== enteredHome)
}
