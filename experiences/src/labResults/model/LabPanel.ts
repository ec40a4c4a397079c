import { type LabAttachment, type LabObservation } from '@zelto/wire/labResults'

export interface ReferenceRange {
  low?: { value: number }
  high?: { value: number }
  /** As it is shown. */
  text: string
}

export interface SpecificReferenceRange extends ReferenceRange {
  characteristics: { sexAssignedAtBirthOrGender: 'Female' | 'Male' }
}

/** A row of a panel. */
export interface ObservationCodeSpec {
  observationName: string
  /** The codes that an analyte may have. Of several in one column the first of this list counts. */
  codes: string[]
  referenceRange?: ReferenceRange
  /** For what depends on the patient's sex. */
  specificReferenceRanges?: SpecificReferenceRange[]
}

/** A number, a text, or one of the records that FHIR has for ranges and ratios. */
export type LabValue =
  | number
  | NonNullable<LabObservation['valueString' | 'valueRange' | 'valueRatio' | 'valueBoolean']>

export interface AnalyteObservation extends Omit<LabObservation, 'related'> {
  value?: LabValue
  unit?: string
}

/** A column of a panel: what was found out of one collection. */
export interface PanelResult {
  /** That of the panel's record. */
  id?: string
  diagnosticReportId?: string
  /** As the website sent it. */
  collectionDate: string
  /** Whether staff typed it in. */
  transcribed: boolean
  zeltoOrdered: boolean
  /** By their codes. */
  observations: Record<string, AnalyteObservation>
  attachments?: LabAttachment[]
}

export interface LabPanel {
  name: string
  observationCodes: ObservationCodeSpec[]
  panelResults: PanelResult[]
}

export interface StructuredPanels {
  corePanels: LabPanel[]
  otherPanels: LabPanel[]
}
