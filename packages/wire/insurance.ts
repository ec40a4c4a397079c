// A person's health insurance as HL7 FHIR resources, in which each single value is a record of its own. The enrollment
// portal sends them in snake case, which the client of its pages turns into the keys given here; the website for staff
// sends the keys as they are. Records may have further fields, which go back as they came.

/** A text, an id, a code, an address or a whole number. */
export interface Wrapped<Value = string> {
  value?: Value | null
}

/** A date or a moment: microseconds since the epoch. */
export interface Instant {
  valueUs?: number | null
}

export interface Coding {
  system?: Wrapped | null
  code?: Wrapped | null
  version?: Wrapped | null
}

export interface CodeableConcept {
  coding?: Coding[] | null
}

interface Meta {
  versionId?: Wrapped | null
  lastUpdated?: Instant | null
}

export interface Reference {
  /** "Organization/" or "Patient/" and the id. */
  uri?: Wrapped | null
  display?: Wrapped | null
}

export interface HumanName {
  /** For staff 1 is the usual name and 2 the official one. In the enrollment portal these are "USUAL" and "OFFICIAL". */
  use?: Wrapped<number | string> | null
  given?: Wrapped[] | null
  family?: Wrapped | null
}

export interface Grouping {
  group?: Wrapped | null
  plan?: Wrapped | null
}

/** Somebody's membership in an insurance plan. */
export interface Coverage {
  id?: Wrapped | null
  meta?: Meta | null
  /** Of several, the one with the lowest counts. */
  order?: Wrapped<number> | null
  /** The member id. */
  subscriberId?: Wrapped | null
  grouping?: Grouping | null
  payor?: Reference[] | null
  /** Whether staff have excluded it from the check. */
  type?: CodeableConcept | null
  subscriber?: Reference | null
  period?: { end?: Instant | null } | null
}

/** The insured person, as staff see them. */
export interface Patient {
  meta?: Meta | null
  /** Midnight in UTC. */
  birthDate?: Instant | null
  /** 1 is male, 2 female and 3 other. */
  gender?: Wrapped<number> | null
  genderName?: string | null
  sexAssignedAtBirth?: string | null
  name?: HumanName[] | null
}

/** What the insurer has on file. */
export interface ContainedRecord {
  coverage?: Pick<Coverage, 'id' | 'subscriberId' | 'grouping'> | null
  patient?: Pick<Patient, 'birthDate' | 'name'> | null
}

/** What the insurer says to one check. */
export interface EligibilityResponse {
  id?: Wrapped | null
  meta?: Meta | null
  /** One coding for each aspect, told apart by its system. */
  outcome?: CodeableConcept | null
  contained?: ContainedRecord[] | null
  /** Among them the key of the deployment under which the check ran. */
  identifier?: { system?: Wrapped | null; value?: Wrapped | null }[] | null
}

/** An uploaded picture of an insurance card. */
export interface CoverageDocumentReference {
  id?: Wrapped | null
  /** "SUPERSEDED" once it was removed. */
  status?: Wrapped | null
  meta?: Meta | null
  [field: string]: unknown
}

/** The programme of one payer. Staff see its key as `key`, applicants' pages as `deploymentKey`. */
export interface SfDeployment {
  id: string
  name?: string | null
  status?: string | null
  key?: string | null
  subtype?: string | null
  deploymentKey?: string | null
}

/** An insurer that counts under a deployment. */
export interface SfDeploymentPayor {
  id?: string | null
  deploymentId?: string | number | null
  name?: string | null
  groupNumbers?: string | null
  payorOrganizationId?: string | null
}

/** What the card scanner has read: the answer of POST /api/v1/insurance_card. What it couldn't read may be null. */
export interface InsuranceCard {
  insuranceCarrier: string
  insuranceMemberId: string
  insuranceGroupId: string
  issueDate: string
}
