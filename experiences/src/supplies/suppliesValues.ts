import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type RequestSuppliesForm, type SuppliesRequestData } from '@zelto/wire/supplies'
import { addressErrors } from '../addresses/addressErrors'
import { type Supply } from './offeredSupplies'

/** The values of the form for supplies, by its fields. */
export interface SuppliesValues {
  supplies: Supply[]
  /** Only shown. */
  name: string
  address: Pick<SuppliesRequestData, 'street1' | 'street2' | 'city' | 'state' | 'zip'>
  /** Whether this becomes the person's main address. */
  makeDefault: boolean
}

/** An address as the back end has it: it may lack parts, or be none at all. */
export type StoredAddress = Partial<NonNullable<RequestSuppliesForm['address']>> | null

interface Stored extends Pick<RequestSuppliesForm, 'firstName' | 'lastName'> {
  address: StoredAddress
}

/** What the form begins with. */
export const suppliesValuesOf = ({ address, firstName, lastName }: Stored): SuppliesValues => ({
  supplies: [],
  name: `${firstName ?? ''} ${lastName ?? ''}`.trim(),
  address: {
    street1: address?.street1 ?? '',
    street2: address?.street2 ?? '',
    city: address?.city ?? '',
    state: address?.state ?? '',
    zip: address?.zip ?? '',
  },
  makeDefault: true,
})

/** What the person has chosen and typed, as the back end takes it. */
export type RequestedSupplies = Omit<SuppliesRequestData, 'questionnaireId' | 'zeltoId' | 'versionId'>

export const requestOf = ({ supplies, address, makeDefault }: SuppliesValues): RequestedSupplies => ({
  ...Object.fromEntries(supplies.map(supply => [supply, true])),
  ...address,
  makeDefault,
})

/** The texts for what keeps supplies from being ordered, by field. */
export const findSuppliesErrors = ({ supplies, address }: SuppliesValues) => {
  const { street, ...errors } = addressErrors({ ...address, street: address.street1 })
  return {
    supplies: supplies.length ? undefined : intlFormatMessage(messages['supplyForms.error.supplyRequired']),
    address: { street1: street, ...errors },
  }
}
