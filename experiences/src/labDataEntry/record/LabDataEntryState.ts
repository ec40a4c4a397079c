import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { type DiagnosticReport, type LabAttachment } from '@zelto/wire/labResults'
import { type LabOrganization, type Practitioner } from '@zelto/wire/staffPatient'
import { type Dispatch, type SetStateAction } from 'react'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'

/** A panel that staff have ticked, and what stands in its fields. */
export interface EnteredPanel {
  questionnaire: PanelQuestionnaire
  /** Its only item has the link id of the panel, and the answers to all of its questions. */
  response: QuestionnaireResponse
}

/** All that staff enter of a laboratory's report. */
export interface LabDataEntryState {
  /** Midnight of the day, where the browser is. */
  collectionDate?: Date
  /** What stands in the field of the date, if that is no date yet. */
  unfinishedDate?: string
  /** The laboratory. */
  vendor?: LabOrganization
  orderingPhysician?: Practitioner
  /** What stands in the field of the physician, if nobody was chosen for it yet. */
  unfinishedPhysician?: string
  /** In the order in which they were ticked. */
  panels: EnteredPanel[]
  /** Copies of the report. One that was just chosen has its content in `data`, a stored one its address in `url`. */
  files?: LabAttachment[]
  /** The stored report that is being corrected, as it was opened. A new report has none. */
  base?: DiagnosticReport
  /** What was sent from this form without an answer. Each of these may have been stored. */
  sent: DiagnosticReport[]
}

/** Changes what was entered, as a setter of `useState` does. */
export type SetEntry = Dispatch<SetStateAction<LabDataEntryState>>

/** What a new report begins with. */
export const initialState: LabDataEntryState = { panels: [], sent: [] }
