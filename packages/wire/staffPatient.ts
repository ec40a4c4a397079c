// What the website tells staff of a patient, by GraphQL.

export interface PatientFlag {
  id: string
  status: string
  code: { text: string }
  /**
   * Without `meta` there is no version of the flag to refer to.
   */
  meta?: { versionId: string }
}

/**
 * Coaches, providers and those who cover for them share this shape. Only `id` is certain, so a
 * name or photo needs a fallback.
 */
export interface TeamMember {
  id: string
  photoUrl?: string | null
  fullname?: string | null
}

/** A reading, or something that was measured of it. */
interface Reading {
  /** Date and time. */
  effective: string
  /**
   * The inner value can come as text, so convert it before calculating: "180" + 1 gives "1801".
   */
  value: { value: number | string }
}

export interface PatientAddress {
  use?: string | null
  /** "both", "physical" or "postal". */
  type?: string | null
  street1?: string | null
  street2?: string | null
  city?: string | null
  /** A state's code, or its name. */
  state?: string | null
  zip?: string | null
}

/**
 * Everything except `id` may be absent or null, the lists too, so each reader has to handle a
 * patient of whom only the id is known.
 */
export interface PatientDetails {
  id: string
  /** "yyyy-MM-dd H:m:s" */
  adaptedOn?: string | null
  firstName?: string | null
  nickname?: string | null
  lastName?: string | null
  timezone?: string | null
  heightIn?: number | null
  photoUrl?: string | null
  registeredOn?: string | null
  /** Pounds. */
  weightObservations?: Reading[] | null
  personalGoal?: string | null
  primaryWhy?: string | null
  subtype?: string | null
  coach?: TeamMember | null
  provider?: TeamMember | null
  coveringCoach?: TeamMember | null
  coveringProvider?: TeamMember | null
  flags?: PatientFlag[] | null
  billableCondition?: { code?: { text?: string | null } | null } | null
  currentPlanDefinition?: { title?: { value?: string | null } | null } | null
  /**
   * Each level may be missing, and `coding` may be an empty list, so a language is read with a
   * check at every step.
   */
  preferredLanguage?: { language?: { coding?: { display?: string; code?: string }[] | null } | null } | null
  address?: PatientAddress[] | null
}

export interface PatientOverviewData {
  id: string
  /**
   * The number lies two levels down, at `baselineA1c.value.value`, and each level can be null by
   * itself.
   */
  baselineA1c?: { value?: { value?: number | string | null } | null; effective?: string | null } | null
  dob?: string | null
  /**
   * The bounds and the estimate can be null independently of each other, and each may be a number
   * or text.
   */
  eA1c?: {
    status?: string | null
    upper?: number | string | null
    lower?: number | string | null
    estimatedValue?: number | string | null
  } | null
  gender?: string | null
  lastAppSession?: string | null
  summaryStatementFreetext?: string | null
  glucoseObservations?: Reading[] | null
  ketonesObservations?: Reading[] | null
  weightObservations?: Reading[] | null
  /**
   * An entry may lack its date, so the length of the list doesn't tell how many have one.
   */
  screeners?: { completedOn?: string | null }[] | null
}

export interface Practitioner {
  id: string
  active?: boolean | null
  firstName?: string | null
  lastName?: string | null
  /**
   * As in FHIR, `system` says which numbering a `value` belongs to; compare both when looking for
   * a particular identifier.
   */
  identifier?: { value?: string | null; system?: string | null }[] | null
}

export interface LabOrganization {
  id: string
  name?: string | null
}
