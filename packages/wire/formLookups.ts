// What questions of a form ask the enrollment portal.

/** An address as POST /api/v1/address-validation takes and gives it. The enrollment client leaves these keys as they are. */
export interface PostalAddress {
  address_1: string
  address_2: string
  city: string
  /** Of the USA, by its two letters. */
  province: string
  postal_code: string
}

export interface AddressValidationReply {
  /** The address that was sent. */
  original: PostalAddress
  /** The one that the mail knows. It may be the same. */
  suggested: PostalAddress
}

/** A doctor, with the keys as the enrollment client gives them. Further fields belong to the answer that is chosen. */
export interface PhysicianRecord {
  firstName: string
  lastName: string
  /** Each part may be missing. */
  address?: Partial<
    Record<'address1' | 'address2' | 'city' | 'province' | 'postalCode', string | null>
  > | null
}

/** GET /api/v1/physicians?search=smith&postal_code=94105&limit=3 */
export interface PhysiciansAnswer {
  data?: PhysicianRecord[] | null
}
