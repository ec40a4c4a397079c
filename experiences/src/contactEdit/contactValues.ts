import { isSame } from '@zelto/utils/values'
import { type IdentityAddress, type IdentityUser } from '@zelto/wire/identity'

const ADDRESS_FIELDS = ['address_1', 'address_2', 'city', 'postal_code', 'province'] as const
const OWN_FIELDS = ['first_name', 'last_name', 'usual_name', 'date_of_birth', 'primary_phone'] as const

/** The values of the form, by its fields. */
export interface ContactValues
  extends
    Pick<IdentityAddress, (typeof ADDRESS_FIELDS)[number]>,
    Pick<IdentityUser, (typeof OWN_FIELDS)[number]> {
  email?: string
  /** Whether the shipping address is the home address, too. */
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
    ...pick(patient, OWN_FIELDS),
    email: patient.primary_email?.address,
    isPrimary: isSame(home, shipping),
  }
}

/** What the form knows of the record by its own doing. */
export interface Known {
  /** As it was opened, or stored by the last save. */
  saved: ContactValues
  /** What was sent since then without a good answer. It may have been stored. */
  sent: ContactValues[]
}

/**
 * What is to be saved: the values that were changed here, and else those that the record has by now. What the record has
 * only because an answer got lost was changed here, too. An address counts as a whole.
 */
export const withChanges = (
  typed: ContactValues,
  { saved, sent }: Known,
  current: ContactValues,
): ContactValues => {
  type Fields = readonly (keyof ContactValues)[]
  const isTyped = (fields: Fields) => !isSame(pick(typed, fields), pick(saved, fields))
  const isChanged = (fields: Fields) =>
    isTyped(fields) || sent.some(values => isSame(pick(values, fields), pick(current, fields)))
  const valueOf = (field: keyof ContactValues) => (isChanged([field]) ? typed : current)[field]
  return {
    ...pick(isChanged(ADDRESS_FIELDS) ? typed : current, ADDRESS_FIELDS),
    ...Object.fromEntries([...OWN_FIELDS, 'email' as const].map(field => [field, valueOf(field)])),
    isPrimary: (isTyped(ADDRESS_FIELDS) || isChanged(['isPrimary']) ? typed : current).isPrimary,
  }
}

/** The change that the website gets. */
export const contactChange = (
  { email, isPrimary, ...values }: ContactValues,
  { addresses }: IdentityUser,
): Partial<IdentityUser> => {
  const address = pick(values, ADDRESS_FIELDS)
  const home = { ...address, type: 'home' }
  const shipping = { ...address, type: 'shipping' }
  const others = addresses?.filter(each => !isShipping(each)) ?? []
  return {
    ...pick(values, OWN_FIELDS),
    primary_email: { address: email },
    addresses: isPrimary
      ? [home, shipping, ...others.filter(({ type }) => type !== 'home')]
      : [...others, shipping],
    ...(isPrimary && { primary_address: home }),
  }
}
