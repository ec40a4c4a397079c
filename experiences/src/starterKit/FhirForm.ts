/** In the back end's FHIR forms, each text is wrapped in a record with a `value`. */
export interface Wrapped<Value> {
  value: Value
}

/** A question, or a group of questions. */
export interface FhirItem {
  linkId: Wrapped<string>
  /** "group", "boolean", "string" or "choice", in capital or small letters. */
  type: Wrapped<string>
  /** The questions of a group. */
  item?: FhirItem[]
}

export interface FhirForm {
  id?: Wrapped<string>
  item?: FhirItem[]
}

/** Returns the type of an item in small letters. */
export const typeOf = ({ type }: FhirItem) => type.value.toLowerCase()

/** Converts the texts "true" and "false", which the back end and radio buttons use. Any other value is returned unchanged. */
export const toBoolean = (value: unknown) => {
  if (value === 'true') return true
  if (value === 'false') return false
  return value
}
