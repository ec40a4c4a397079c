import { type LabAttachment, type LabObservation } from '@zelto/wire/labResults'
import { type IssueDates } from './resultVersions'

export interface ReferenceRange {
  low?: { value: number }
  high?: { value: number }
  /** The range as staff read it, such as "4.8 - 5.6". */
  text: string
}

export interface SpecificReferenceRange extends ReferenceRange {
  characteristics: { sexAssignedAtBirthOrGender: 'Female' | 'Male' }
}

/** A row of a panel's table. */
export interface ObservationCodeSpec {
  observationName: string
  /**
   * Laboratories use different codes for the same analyte. If a column has several of them, the first of this list is shown.
   */
  codes: string[]
  referenceRange?: ReferenceRange
  /** The ranges that replace `referenceRange` for patients of one sex. */
  specificReferenceRanges?: SpecificReferenceRange[]
}

/** A measured value: a number, a text, a boolean, or one of FHIR's records for ranges and ratios. */
export type LabValue =
  | number
  | NonNullable<LabObservation['valueString' | 'valueRange' | 'valueRatio' | 'valueBoolean']>

export interface AnalyteObservation extends Omit<LabObservation, 'related'> {
  value?: LabValue
  unit?: string
}

/** A column of a panel's table: the values that a laboratory has measured in one sample. */
export interface PanelResult extends IssueDates {
  /** The id of the laboratory's panel, or of the report if it has analytes without a panel. */
  id?: string
  diagnosticReportId?: string
  /** A day or a time, as the back end sent it. `formatCollectionDay` makes it readable. */
  collectionDate: string
  /** Whether staff have typed the report in from paper. */
  transcribed: boolean
  /** Whether the programme has ordered the tests. */
  zeltoOrdered: boolean
  /** The measured values, by the codes of their analytes. */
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
