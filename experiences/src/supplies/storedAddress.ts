import { type RequestSuppliesForm } from '@zelto/wire/supplies'

/** An address that the back end has, as the fields of the form hold it. */
export const storedAddress = (
  address: Partial<NonNullable<RequestSuppliesForm['address']>> | null | undefined,
) => ({
  street1: address?.street1 ?? '',
  street2: address?.street2 ?? '',
  city: address?.city ?? '',
  state: address?.state ?? '',
  zip: address?.zip ?? '',
})
