// Lab results as HL7 FHIR resources in plain JSON, as the website has them for staff. Records may have further fields,
// which go back as they came.

export interface LabCoding {
  system?: string
  code?: string
  display?: string
}

export interface LabCode {
  coding?: LabCoding[]
  text?: string
}

export interface LabReference {
  /** A kind of record, a slash, and the id. */
  reference?: string
  display?: string
}

export interface LabQuantity {
  value?: number
  unit?: string
  /** The code of the unit, which some laboratories send alone. */
  code?: string
  /** "<" or ">" and the like, if the value lies beyond what the laboratory can measure. */
  comparator?: string
}

/** A panel, or the value of one analyte. */
export interface LabObservation {
  resourceType?: 'Observation'
  id?: string
  /** "final" and the like. "entered-in-error" and "cancelled" withdraw it. */
  status?: string
  category?: LabCode[]
  code?: LabCode
  subject?: LabReference
  issued?: string
  effectiveDateTime?: string
  performer?: LabReference[]
  valueQuantity?: LabQuantity
  valueString?: string
  valueRange?: { low?: LabQuantity; high?: LabQuantity }
  valueRatio?: { numerator?: LabQuantity; denominator?: LabQuantity }
  valueBoolean?: boolean
  /** A result in words, such as "Detected". */
  valueCodeableConcept?: LabCode
  /** The analytes of a panel, as they are sent. */
  hasMember?: LabObservation[]
  /** The same, as they come back. */
  related?: LabObservation[]
}

export interface LabAttachment {
  /** Where the website keeps the file. The last part of it is the file's id. */
  url?: string
  /** The content in base64. */
  data?: string
  title?: string
  contentType?: string
}

/** Who ordered the tests. */
export interface LabOrder {
  resourceType?: string
  status?: string
  intent?: string
  /** "Practitioner/" and the id. */
  author?: LabReference
}

/** What a laboratory found out from what was taken on one day. */
export interface DiagnosticReport {
  resourceType?: 'DiagnosticReport'
  id?: string
  status?: string
  /** A set without any was typed in by staff. */
  identifier?: { system?: string; value?: string }[]
  category?: LabCode
  code?: LabCode
  subject?: LabReference
  issued?: string
  /** The day of the collection, as it is sent. */
  effective?: string
  /** The same, as it comes back. */
  effectiveDateTime?: string
  /** In place of a day, if the collection took longer. */
  effectivePeriod?: { start?: string; end?: string }
  /** The laboratory: "/Organization/" and the id. */
  performer?: { actor?: LabReference }[]
  contained?: LabOrder[]
  result?: LabObservation[]
  presentedForm?: LabAttachment[]
}

/** POST /labs/lab_results; PATCH /labs/lab_result/:id, which replaces the set. */
export interface LabResultRequest {
  lab_result: DiagnosticReport
  removed_attachments?: LabAttachment[]
}

/** GET /labs/lab_result_attachment/:id */
export interface LabAttachmentAnswer {
  content?: { attachment?: LabAttachment }[]
}
