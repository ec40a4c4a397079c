import { changedBy, mergeVersions, mergeFields, type Versions, versionsOf } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type IdentityAddress, type IdentityUser } from '@zelto/wire/identity'

/** All fields of an address but its type. */
const ADDRESS_FIELDS = ['address_1', 'address_2', 'city', 'postal_code', 'province'] as const
const PERSON_FIELDS = ['first_name', 'last_name', 'usual_name', 'date_of_birth', 'primary_phone'] as const

/** The values of the form. The address is the one to which supplies are shipped. */
export interface ContactValues
  extends
    Pick<IdentityAddress, (typeof ADDRESS_FIELDS)[number]>,
    Pick<IdentityUser, (typeof PERSON_FIELDS)[number]> {
  email?: string
  /** The checkbox "Set as Primary/Home address": whether this is also the address at which the patient lives. */
  isPrimary: boolean
}

/** Copies the given fields. Those that are missing in the record are missing in the copy, too. */
const pick = <Item extends object, Field extends keyof Item>(item: Item, fields: readonly Field[]) =>
  Object.fromEntries(
    fields.filter(field => item[field] !== undefined).map(field => [field, item[field]]),
  ) as Pick<Item, Field>

const isShipping = ({ type }: IdentityAddress) => type === 'shipping'

/** Returns the values of the form for a stored record. */
export const contactValuesOf = (patient: IdentityUser): ContactValues => {
  const shippingAddress = pick(patient.addresses?.find(isShipping) ?? {}, ADDRESS_FIELDS)
  const homeAddress = patient.primary_address && pick(patient.primary_address, ADDRESS_FIELDS)
  return {
    ...shippingAddress,
    ...pick(patient, PERSON_FIELDS),
    email: patient.primary_email?.address,
    isPrimary: isDeepEqual(homeAddress, shippingAddress),
  }
}

/** Returns all lines of the address. Lines without a value are undefined, so that they replace others in a merge. */
const readAddress = (values: ContactValues) =>
  Object.fromEntries(ADDRESS_FIELDS.map(field => [field, values[field]])) as IdentityAddress

/**
 * Merges what staff have typed with what is stored now (see `Versions`). The address is merged as a whole. Line by line, two
 * addresses could become a third one, at which nobody lives.
 */
export const mergeContact = (versions: Versions<ContactValues>): ContactValues => {
  const { base, mine } = versions
  const merged = mergeFields(versions)
  const addressVersions = versionsOf(versions, readAddress)
  const address = mergeVersions(addressVersions)
  // The checkbox belongs to the address above it. If staff change the stored address, their checkbox counts, too. They also change
  // it by putting back the former one, after a save whose response got lost.
  const isAddressChanged =
    !isDeepEqual(readAddress(mine), readAddress(base)) || !isDeepEqual(address, addressVersions.theirs)
  const { isPrimary } = isAddressChanged ? mine : merged
  return { ...merged, ...address, isPrimary }
}

/**
 * Returns the next `base` after a merge into the form. What both sides have changed keeps its former one: if staff take back what they
 * have typed there, they have changed nothing, and the next save keeps what is stored.
 */
export const baseAfterMerge = (versions: Versions<ContactValues>): ContactValues => {
  const { base, theirs } = versions
  const baseOf = <Part>(read: (values: ContactValues) => Part) =>
    read(changedBy(versionsOf(versions, read)) === 'both' ? base : theirs)
  const fields = [...PERSON_FIELDS, 'email'] as const
  return {
    ...theirs,
    ...baseOf(readAddress),
    ...Object.fromEntries(fields.map(field => [field, baseOf(values => values[field])])),
  }
}

/**
 * Returns the request that saves the values. It replaces the whole list of addresses, so those that the form doesn't show are
 * taken over from `patient`, which has to be the latest record.
 *
 * Without the tick at `isPrimary`, the home address stays as it is. If only the tick was removed, both addresses are still the
 * same, and the form shows the tick again: there is no other home address to store.
 */
export const contactChange = (
  { email, isPrimary, ...values }: ContactValues,
  patient: IdentityUser,
): Partial<IdentityUser> => {
  const address = pick(values, ADDRESS_FIELDS)
  const homeAddress = { ...address, type: 'home' }
  const shippingAddress = { ...address, type: 'shipping' }
  const otherAddresses = patient.addresses?.filter(each => !isShipping(each)) ?? []
  return {
    ...pick(values, PERSON_FIELDS),
    primary_email: { address: email },
    addresses: isPrimary
      ? [homeAddress, shippingAddress, ...otherAddresses.filter(({ type }) => type !== 'home')]
      : [...otherAddresses, shippingAddress],
    ...(isPrimary && { primary_address: homeAddress }),
  }
}
