import type { IdentityAddress, IdentityUser } from '@zelto/wire/identity'
import { type Address, changeEnteredAddress, enteredAddress } from '../enrollment/enteredAddress'
import { changeInsuredPerson, insuredPersonOf } from '../insurance/insuredPerson'
import { changeProfile, emailOf, type Person } from '../people'
import { perPerson } from '../perPerson'
import { changeShippingAddress, shippingAddressOf } from '../supplies/shippingAddressOf'
import { phoneText, profilePhone } from './phones'

/** Converts an address to the form that staff get. */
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

const fromIdentityAddress = ({
  address_1,
  address_2,
  city,
  province,
  postal_code,
}: IdentityAddress): Address => ({
  street1: address_1 ?? null,
  street2: address_2 || null,
  city: city ?? null,
  state: province ?? null,
  zip: postal_code ?? null,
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

/**
 * The other addresses that staff have stored for a person. They include the home address of people who haven't entered one as an
 * applicant.
 */
const staffAddressesOf = perPerson((person): IdentityAddress[] => {
  if (person.sampleEmail === 'reversal@example.com')
    return [toIdentityAddress(shippingAddressOf(person), 'home'), BILLING]
  return person.sampleEmail === 'diabetes@example.com' ? [OLD_HOME] : []
})

/** All addresses but the shipping address. */
const otherAddressesOf = (person: Person) => {
  const home = enteredAddress(person, 'home')
  return [...(home?.street1 ? [toIdentityAddress(home, 'home')] : []), ...staffAddressesOf(person)]
}

/** What staff see of a person: the names, contact data and addresses that the person sees in the app, too. */
export const identityOf = (person: Person): IdentityUser => {
  const { profile, userId, zeltoId } = person
  const { firstName, lastName, usualName, dateOfBirth, primaryPhone } = insuredPersonOf(person)
  const others = otherAddressesOf(person)
  return {
    zelto_id: zeltoId,
    user_id: userId || undefined,
    first_name: firstName,
    last_name: lastName,
    usual_name: usualName,
    date_of_birth: dateOfBirth,
    primary_phone: phoneText(profile ? profile.primaryMobilePhone : primaryPhone),
    primary_email: { address: emailOf(person) },
    addresses: [...others, toIdentityAddress(shippingAddressOf(person), 'shipping')],
    primary_address: others.find(({ type }) => type === 'home'),
  }
}

const changeAddresses = (person: Person, addresses: IdentityAddress[]) => {
  const home = person.enrollment && addresses.find(({ type }) => type === 'home')
  const shipping = addresses.find(({ type }) => type === 'shipping')
  if (home) changeEnteredAddress(person, 'home', fromIdentityAddress(home))
  if (shipping) changeShippingAddress(person, fromIdentityAddress(shipping))
  const staffAddresses = staffAddressesOf(person)
  staffAddresses.splice(
    0,
    staffAddresses.length,
    ...addresses.filter(each => each !== home && each !== shipping),
  )
}

/** Changes what staff have corrected. The email address isn't changed here, because the person also logs in with it. */
export const changeIdentity = (person: Person, changes: Omit<Partial<IdentityUser>, 'primary_email'>) => {
  const { profile } = person
  changeInsuredPerson(person, {
    firstName: changes.first_name,
    lastName: changes.last_name,
    usualName: changes.usual_name,
    dateOfBirth: changes.date_of_birth,
    ...(!profile && { primaryPhone: changes.primary_phone }),
  })
  if (profile && changes.primary_phone)
    changeProfile(profile, { primaryMobilePhone: profilePhone(changes.primary_phone) })
  if (changes.addresses) changeAddresses(person, changes.addresses)
}
