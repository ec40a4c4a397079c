// What the website tells staff of a person.

export interface IdentityAddress {
  /** "home", "shipping" or another kind. */
  type?: string
  address_1?: string
  address_2?: string
  city?: string
  /** The state. */
  province?: string
  postal_code?: string
}

/** GET /identity/users?identifier= gives a list of them, PATCH /identity/users/:zeltoId changes the fields that it gets. */
export interface IdentityUser {
  zelto_id: string
  /** The number in the addresses of the patient's pages. Applicants have none. */
  user_id?: number
  first_name?: string
  last_name?: string
  usual_name?: string
  /** "1966-08-30" */
  date_of_birth?: string
  /** "415-555-0132" */
  primary_phone?: string
  primary_email?: { address?: string }
  addresses?: IdentityAddress[]
  /** The home address. */
  primary_address?: IdentityAddress
}
