import type { IdentityAddress, IdentityUser } from '@zelto/wire/identity'
import { type Address, changeToldAddress, toldAddress } from '../enrollment/toldAddress'
import { changeInsuredUser, insuredUser } from '../insurance/insuredUser'
import { changeProfile, emailOf, type Person } from '../people'
import { personData } from '../personData'
import { changeShippingAddress, shippingAddressOf } from '../supplies/shippingAddressOf'
import { phoneText, profilePhone } from './phones'

const toIdentity = (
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

const fromIdentity = ({ address_1, address_2, city, province, postal_code }: IdentityAddress): Address => ({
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

const storedAddressesOf = personData((person): IdentityAddress[] => {
  if (person.sampleEmail === 'reversal@example.com')
    return [toIdentity(shippingAddressOf(person), 'home'), BILLING]
  return person.sampleEmail === 'diabetes@example.com' ? [OLD_HOME] : []
})

/** The addresses that nothing is sent to. */
const otherAddressesOf = (person: Person) => {
  const home = toldAddress(person, 'home')
  return [...(home?.street1 ? [toIdentity(home, 'home')] : []), ...storedAddressesOf(person)]
}

/** A person as staff know them: the same that the app shows. */
export const identityOf = (person: Person): IdentityUser => {
  const { profile, userId, zeltoId } = person
  const { firstName, lastName, usualName, dateOfBirth, primaryPhone } = insuredUser(person)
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
    addresses: [...others, toIdentity(shippingAddressOf(person), 'shipping')],
    primary_address: others.find(({ type }) => type === 'home'),
  }
}

const changeAddresses = (person: Person, addresses: IdentityAddress[]) => {
  const home = person.enrollment && addresses.find(({ type }) => type === 'home')
  const shipping = addresses.find(({ type }) => type === 'shipping')
  if (home) changeToldAddress(person, 'home', fromIdentity(home))
  if (shipping) changeShippingAddress(person, fromIdentity(shipping))
  const stored = storedAddressesOf(person)
  stored.splice(0, stored.length, ...addresses.filter(each => each !== home && each !== shipping))
}

/** Changes everything but the address for mails: that is also the one for the login. */
export const changeIdentity = (person: Person, sent: Omit<Partial<IdentityUser>, 'primary_email'>) => {
  const { profile } = person
  changeInsuredUser(person, {
    firstName: sent.first_name,
    lastName: sent.last_name,
    usualName: sent.usual_name,
    dateOfBirth: sent.date_of_birth,
    ...(!profile && { primaryPhone: sent.primary_phone }),
  })
  if (profile && sent.primary_phone)
    changeProfile(profile, { primaryMobilePhone: profilePhone(sent.primary_phone) })
  if (sent.addresses) changeAddresses(person, sent.addresses)
}
