import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type RequestSuppliesForm, type SuppliesRequestData } from '@zelto/wire/supplies'
import { addressErrors } from '../addresses/addressErrors'
import { type Supply } from './offeredSupplies'

/** The values of the form for supplies, by the names of its fields. */
export interface SuppliesValues {
  supplies: Supply[]
  /** Can't be edited, and isn't sent. */
  name: string
  address: Pick<SuppliesRequestData, 'street1' | 'street2' | 'city' | 'state' | 'zip'>
  /** Whether this becomes the person's main address. */
  makeDefault: boolean
}

/** The address that the back end has stored. Parts of it may be missing. */
export type StoredAddress = Partial<NonNullable<RequestSuppliesForm['address']>> | null

interface StoredFacts extends Pick<RequestSuppliesForm, 'firstName' | 'lastName'> {
  address: StoredAddress
}

/** Returns the values with which the form starts. */
export const getSuppliesValues = ({ address, firstName, lastName }: StoredFacts): SuppliesValues => ({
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

/** The part of a request to the back end that comes from the form. */
export type RequestedSupplies = Omit<SuppliesRequestData, 'questionnaireId' | 'zeltoId' | 'versionId'>

/**
 * Converts the form's values for the request. Selected supplies become fields with the value true, and the others are left
 * out.
 */
export const getRequest = ({ supplies, address, makeDefault }: SuppliesValues): RequestedSupplies => ({
  ...Object.fromEntries(supplies.map(supply => [supply, true])),
  ...address,
  makeDefault,
})

/** Validates the form. Returns the error of each field, or undefined for a field without one. */
export const findSuppliesErrors = ({ supplies, address }: SuppliesValues) => {
  const { street, ...errors } = addressErrors({ ...address, street: address.street1 })
  return {
    supplies: supplies.length ? undefined : intlFormatMessage(messages['supplyForms.error.supplyRequired']),
    address: { street1: street, ...errors },
  }
}
