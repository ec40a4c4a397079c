// Questionnaires about how somebody is doing. They come as FHIR in which every value lies in a record of its own; the
// answers go back as plain FHIR.

interface Wrapped<Value = string> {
  value: Value
}

export interface WireCoding {
  code?: Wrapped
  display?: Wrapped
  system?: Wrapped
}

export interface WireItem {
  /** Only the first one is read. */
  code: WireCoding[]
  linkId: Wrapped
  required?: Wrapped<boolean>
  text?: Wrapped
  /** "GROUP", "CHOICE" and so on, in any case. */
  type: Wrapped
  /** The id of the value set that has the answers to choose from. */
  options?: { fragment?: Wrapped }
  item?: WireItem[]
}

export interface WireValueSet {
  description?: Wrapped
  id?: Wrapped
  name?: Wrapped
  status?: Wrapped
  immutable: Wrapped<boolean>
  compose?: { include: { concept?: WireCoding[] }[] }
}

/** GET /api/v1/screeners/{id} */
export interface ScreenerAnswer {
  id?: Wrapped
  title?: Wrapped
  publisher?: Wrapped
  status?: Wrapped
  meta?: { lastUpdated?: unknown; profile?: Wrapped<unknown>; versionId?: Wrapped }
  item: WireItem[]
  /** Records of other kinds have no value set. */
  contained?: { valueSet?: WireValueSet }[]
}

interface Reference {
  reference: string
}

/** The answer to a question, or the questions of a group. */
export interface ScreenerResponseItem {
  linkId: string
  answer?: object[]
  item?: ScreenerResponseItem[]
}

/** POST /api/v1/screeners/{id}/response */
export interface ScreenerResponseRequest {
  resourceType: 'QuestionnaireResponse'
  status: 'completed'
  source: Reference
  subject: Reference
  author: Reference
  questionnaire: Reference
  item: ScreenerResponseItem[]
}

/** A skill that may help with what the answers say. */
export interface ScreenerFollowUp {
  actionTitle?: string
  activityTitle?: string
}
