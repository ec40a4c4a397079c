import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { type DiagnosticReport, type LabAttachment } from '@zelto/wire/labResults'
import { type LabOrganization, type Practitioner } from '@zelto/wire/staffPatient'
import { type Dispatch, type SetStateAction } from 'react'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'

/** A panel that staff have checked in the form, with the text in its fields. */
export interface EnteredPanel {
  questionnaire: PanelQuestionnaire
  /** Has a single item with the link id of the panel. The items of that are the answers to all questions of the panel. */
  response: QuestionnaireResponse
}

/** The content of the form in which staff enter a laboratory's report. */
export interface LabDataEntryState {
  /** Midnight of that day, in the time zone of the browser. */
  collectionDate?: Date
  /** The text in the date field, if it isn't a valid date yet. Then the report can't be saved. */
  unfinishedDate?: string
  /** The laboratory. */
  vendor?: LabOrganization
  orderingPhysician?: Practitioner
  /** The text in the physician field, if nobody was chosen for it yet. Then the report can't be saved. */
  unfinishedPhysician?: string
  /** In the order in which staff have checked them. */
  panels: EnteredPanel[]
  /** Copies of the report. A newly chosen file has its content in `data`, a stored one has its address in `url`. */
  files?: LabAttachment[]
  /** The stored report that staff are correcting, as it was when they opened it. Undefined for a new report. */
  base?: DiagnosticReport
  /** Reports that this form has sent without getting a response. Each of them may have been stored. */
  sent: DiagnosticReport[]
}

/** Changes the content of the form, like a setter of `useState`. */
export type SetEntry = Dispatch<SetStateAction<LabDataEntryState>>

/** The content of the form for a new report. */
export const initialState: LabDataEntryState = { panels: [], sent: [] }
