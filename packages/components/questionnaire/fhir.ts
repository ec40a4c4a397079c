// FHIR resources as plain JSON, without the parts that nothing here reads: those stay as they are.

interface Coding {
  code?: string
  display?: string
}

/** An answer, or what an extension says. Typed answers are texts, also where a number is asked for. */
export interface FhirValue {
  valueBoolean?: boolean | string
  valueCoding?: Coding
  valueDateTime?: string
  valueDecimal?: number | string
  valueInteger?: number | string
  valueQuantity?: { value?: number | string; unit?: string }
  valueString?: string
}

export interface QuestionnaireItem {
  linkId: string
  /** "group", "display", "choice", or the kind of answer. */
  type: string
  text?: string
  /** The first one names the question. */
  code?: Coding[]
  item?: QuestionnaireItem[]
  /** The first one has the unit of the answer. */
  extension?: (FhirValue & { url: string })[]
  /** "#" and the id of a contained value set. */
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

export interface ResponseItem {
  linkId: string
  answer?: FhirValue[]
  /** The answers to the questions of a group, or to those inside a question. */
  item?: ResponseItem[]
}

export interface QuestionnaireResponse {
  status: string
  item?: ResponseItem[]
}

export interface Observation {
  id?: string
  code?: { text?: string; coding?: Coding[] }
  valueQuantity?: { value?: number; unit?: string }
  hasMember?: Observation[]
}
