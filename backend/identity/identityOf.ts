import type { IdentityUser } from '@zelto/wire/identity'
import { changeInsuredPerson, insuredPersonOf } from '../insurance/insuredPerson'
import { changeProfile, emailOf, type Person } from '../people'
import { changeIdentityAddresses, identityAddressesOf } from './identityAddresses'
import { phoneText, profilePhone } from './phones'

/** What staff see of a person: the names, contact data and addresses that the person sees in the app, too. */
export const identityOf = (person: Person): IdentityUser => {
  const { profile, userId, zeltoId } = person
  const { firstName, lastName, usualName, dateOfBirth, primaryPhone } = insuredPersonOf(person)
  const addresses = identityAddressesOf(person)
  return {
    zelto_id: zeltoId,
    user_id: userId || undefined,
    first_name: firstName,
    last_name: lastName,
    usual_name: usualName,
    date_of_birth: dateOfBirth,
    primary_phone: phoneText(profile ? profile.primaryMobilePhone : primaryPhone),
    primary_email: { address: emailOf(person) },
    addresses,
    primary_address: addresses.find(({ type }) => type === 'home'),
  }
}

/** Changes what staff have corrected. The email address isn't changed here, because the person also logs in with it. */
export const changeIdentity = (person: Person, changes: Omit<Partial<IdentityUser>, 'primary_email'>) => {
  const { profile } = person
  const { primary_phone: phone, addresses } = changes
  changeInsuredPerson(person, {
    firstName: changes.first_name,
    lastName: changes.last_name,
    usualName: changes.usual_name,
    dateOfBirth: changes.date_of_birth,
    // Patients have their phone number in the profile.
    ...(!profile && { primaryPhone: phone }),
  })
  if (profile && phone) changeProfile(profile, { primaryMobilePhone: profilePhone(phone) })
  if (addresses) changeIdentityAddresses(person, addresses)
}
