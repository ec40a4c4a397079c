import { showMasked } from '@zelto/ui-kit/behaviour/text/mask'
import { mergeFields, mergeVersions, type Versions, versionsOf } from '@zelto/utils/merge'
import { trimTexts } from '@zelto/utils/texts'
import { isDeepEqual } from '@zelto/utils/values'
import { type IdentityAddress, type IdentityUser } from '@zelto/wire/identity'

/** All fields of an address but its type. */
const ADDRESS_FIELDS = ['address_1', 'address_2', 'city', 'postal_code', 'province'] as const
const PERSON_FIELDS = ['first_name', 'last_name', 'usual_name', 'date_of_birth', 'primary_phone'] as const

type Address = Record<(typeof ADDRESS_FIELDS)[number], string>

/** The values of the form. The address is the one to which supplies are shipped. A text that isn't stored is empty. */
export interface ContactValues extends Address, Record<(typeof PERSON_FIELDS)[number], string> {
  email: string
  /** The checkbox "Set as Primary/Home address": whether this is also the address at which the patient lives. */
  isPrimary: boolean
  /** The stored home address, which the form doesn't show. It stays as long as `isPrimary` isn't ticked. */
  home?: Address
}

/** The fields that are one thing: the checkbox says something about the address above it. */
export const ADDRESS_WITH_TICK = [...ADDRESS_FIELDS, 'isPrimary'] as const

/** Reads texts of a record. Some are stored as numbers, and some not at all. */
const readTexts = <Field extends string>(
  record: { [Key in Field]?: string | number },
  fields: readonly Field[],
) => {
  const texts = fields.map(field => [field, trimTexts(String(record[field] ?? ''))])
  return Object.fromEntries(texts) as Record<Field, string>
}

/** A ZIP code that is stored as a number has lost its leading zeros. */
const readZip = (zip: string | number | undefined) =>
  typeof zip === 'number' ? String(zip).padStart(5, '0') : zip

const readAddress = (address: { [Field in keyof Address]?: string | number }) =>
  readTexts({ ...address, postal_code: readZip(address.postal_code) }, ADDRESS_FIELDS)

const isShipping = ({ type }: IdentityAddress) => type === 'shipping'

/** Returns the values of the form for a stored record. */
export const contactValuesOf = (patient: IdentityUser): ContactValues => {
  const address = readAddress(patient.addresses?.find(isShipping) ?? {})
  const home = patient.primary_address && readAddress(patient.primary_address)
  const person = readTexts(patient, PERSON_FIELDS)
  return {
    ...address,
    ...person,
    // As the field writes it, so that the same number is no change.
    primary_phone: showMasked({ pattern: '999-999-9999' }, person.primary_phone),
    email: trimTexts(patient.primary_email?.address ?? ''),
    isPrimary: isDeepEqual(home, address),
    home,
  }
}

/** The home address that a save of these values leaves. */
const homeOf = (values: ContactValues) => (values.isPrimary ? readAddress(values) : values.home)

/**
 * Merges what staff have typed with what is stored now (see `Versions`). Addresses are merged as a whole. Line by line, two of
 * them could become a third one, at which nobody lives.
 */
export const mergeContact = (versions: Versions<ContactValues>): ContactValues => {
  const { base, mine, theirs, sent } = versions
  // Without the tick, staff leave the home address as it was.
  const typedHomeOf = (values: ContactValues) => homeOf({ ...values, home: homeOf(base) })
  return {
    ...mergeFields(versions),
    ...mergeVersions(versionsOf(versions, readAddress)),
    home: mergeVersions({
      base: homeOf(base),
      mine: typedHomeOf(mine),
      theirs: homeOf(theirs),
      sent: sent?.map(typedHomeOf),
    }),
  }
}

/** An empty text is only sent if it replaces another: without a preferred name, people are called by their first name. */
const optionalText = (text: string, stored: string | undefined) => text || (stored ? '' : undefined)

const addressToSend = (address: Address, type: string, stored?: IdentityAddress): IdentityAddress => ({
  ...address,
  address_2: optionalText(address.address_2, stored?.address_2),
  type,
})

/**
 * Returns the request that saves the merged values. It replaces the whole list of addresses, so those that the form doesn't show
 * are taken over from `patient`, which has to be the latest record.
 */
export const contactChange = (values: ContactValues, patient: IdentityUser): Partial<IdentityUser> => {
  const { primary_address, primary_phone, usual_name } = patient
  const addresses = patient.addresses ?? []
  const others = addresses.filter(each => !isShipping(each))
  const shipping = addressToSend(readAddress(values), 'shipping', addresses.find(isShipping))
  const stored = contactValuesOf(patient)
  const isHomeStored = isDeepEqual(values.home, stored.home)
  const home = !isHomeStored && values.home && addressToSend(values.home, 'home', primary_address)
  return {
    ...readTexts(values, PERSON_FIELDS),
    // The same number stays as it is stored: the form writes the seven digits of 555-0111 as 555-011-1.
    ...(values.primary_phone === stored.primary_phone && {
      primary_phone: primary_phone && String(primary_phone),
    }),
    usual_name: optionalText(values.usual_name, usual_name),
    primary_email: { address: values.email },
    addresses: home
      ? [home, shipping, ...others.filter(({ type }) => type !== 'home')]
      : [...others, shipping],
    ...(home && { primary_address: home }),
  }
}
