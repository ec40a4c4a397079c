// Types of FHIR resources. FHIR is a standard for medical records (hl7.org/fhir). The types leave out the fields that the
// components don't read: those are passed on unchanged.

interface Coding {
  code?: string
  display?: string
}

/**
 * An answer, or the value of an extension: one field is set, whose name tells the type. Answers that a person has typed are
 * strings, also where the question asks for a number.
 */
export interface FhirValue {
  valueBoolean?: boolean | string
  valueCoding?: Coding
  valueDateTime?: string
  valueDecimal?: number | string
  valueInteger?: number | string
  valueQuantity?: { value?: number | string; unit?: string }
  valueString?: string
}

/** A question, or a group of questions. */
export interface QuestionnaireItem {
  /** Joins the question to its `ResponseItem`, which has the same `linkId`. */
  linkId: string
  /** "group", "display", "choice", or the type of the answer. */
  type: string
  text?: string
  /** The first one names the question. */
  code?: Coding[]
  item?: QuestionnaireItem[]
  /** The first one has the unit of the answer. Others have limits for it. */
  extension?: (FhirValue & { url: string })[]
  /** For a choice: "#" and the id of the contained `ValueSet` that has the options. */
  options?: { reference?: string }
}

export interface ValueSet {
  id?: string
  compose?: { include?: { concept?: Coding[] }[] }
}

export interface Questionnaire {
  item?: QuestionnaireItem[]
  contained?: ValueSet[]
}

/** The answer to one question, or the answers to a group. */
export interface ResponseItem {
  linkId: string
  /** The components write only one answer. */
  answer?: FhirValue[]
  /** The answers to the questions of a group, or to those nested in a question. */
  item?: ResponseItem[]
}

export interface QuestionnaireResponse {
  status: string
  item?: ResponseItem[]
}

/** Something that was measured. Blood pressure, for example, has its two values as members. */
export interface Observation {
  id?: string
  code?: { text?: string; coding?: Coding[] }
  valueQuantity?: { value?: number; unit?: string }
  hasMember?: Observation[]
}
