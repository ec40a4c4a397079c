import { mergeVersions, mergeFields, type Versions, versionsOf } from '@zelto/utils/merge'
import { isDeepEqual } from '@zelto/utils/values'
import { type IdentityAddress, type IdentityUser } from '@zelto/wire/identity'

const ADDRESS_FIELDS = ['address_1', 'address_2', 'city', 'postal_code', 'province'] as const
const PERSON_FIELDS = ['first_name', 'last_name', 'usual_name', 'date_of_birth', 'primary_phone'] as const

/** The values of the form, by its fields. */
export interface ContactValues
  extends
    Pick<IdentityAddress, (typeof ADDRESS_FIELDS)[number]>,
    Pick<IdentityUser, (typeof PERSON_FIELDS)[number]> {
  email?: string
  /** The tick "Set as Primary/Home address": whether the patient also lives where the supplies go to. */
  isPrimary: boolean
}

/** The given fields, as far as the record has them. */
const pick = <Item extends object, Field extends keyof Item>(item: Item, fields: readonly Field[]) =>
  Object.fromEntries(
    fields.filter(field => item[field] !== undefined).map(field => [field, item[field]]),
  ) as Pick<Item, Field>

const isShipping = ({ type }: IdentityAddress) => type === 'shipping'

/** What the form starts with. */
export const contactValuesOf = (patient: IdentityUser): ContactValues => {
  const shipping = pick(patient.addresses?.find(isShipping) ?? {}, ADDRESS_FIELDS)
  const home = patient.primary_address && pick(patient.primary_address, ADDRESS_FIELDS)
  return {
    ...shipping,
    ...pick(patient, PERSON_FIELDS),
    email: patient.primary_email?.address,
    isPrimary: isDeepEqual(home, shipping),
  }
}

/** All lines of the address, also those without a value. */
const addressOf = (values: ContactValues) =>
  Object.fromEntries(ADDRESS_FIELDS.map(field => [field, values[field]])) as IdentityAddress

/**
 * What is to be saved: the fields that staff have changed, and all others as they are stored by now. An address is merged as
 * a whole, or two of them could become a third.
 */
export const mergeContact = (versions: Versions<ContactValues>): ContactValues => {
  const { base, mine } = versions
  const merged = mergeFields(versions)
  const address = mergeVersions(versionsOf(versions, addressOf))
  // The tick says something about the address beside it. So if staff have typed that address, their tick counts, too.
  const isAddressTyped = !isDeepEqual(addressOf(mine), addressOf(base))
  const { isPrimary } = isAddressTyped ? mine : merged
  return { ...merged, ...address, isPrimary }
}

/** The change that the website gets. `patient` is the record as it is now: of its addresses, those of other kinds stay. */
export const contactChange = (
  { email, isPrimary, ...values }: ContactValues,
  patient: IdentityUser,
): Partial<IdentityUser> => {
  const address = pick(values, ADDRESS_FIELDS)
  const home = { ...address, type: 'home' }
  const shipping = { ...address, type: 'shipping' }
  const others = patient.addresses?.filter(each => !isShipping(each)) ?? []
  return {
    ...pick(values, PERSON_FIELDS),
    primary_email: { address: email },
    addresses: isPrimary
      ? [home, shipping, ...others.filter(({ type }) => type !== 'home')]
      : [...others, shipping],
    ...(isPrimary && { primary_address: home }),
  }
}
