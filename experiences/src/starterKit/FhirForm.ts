/** In these forms each primitive is a record with a `value`. */
export interface Wrapped<Value> {
  value: Value
}

export interface FhirItem {
  linkId: Wrapped<string>
  /** Such as "GROUP", "boolean" or "string", in any case. */
  type: Wrapped<string>
  item?: FhirItem[]
}

export interface FhirForm {
  id?: Wrapped<string>
  item?: FhirItem[]
}

export const typeOf = ({ type }: FhirItem) => type.value.toLowerCase()

/** The back end has booleans as texts, and so do radio buttons. */
export const toBoolean = (value: unknown) => (value === 'true' ? true : value === 'false' ? false : value)
