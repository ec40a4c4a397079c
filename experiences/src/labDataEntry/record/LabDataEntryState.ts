import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { type DiagnosticReport, type LabAttachment } from '@zelto/wire/labResults'
import { type LabOrganization, type Practitioner } from '@zelto/wire/staffPatient'
import { type PanelQuestionnaire } from '../questionnaires/buildQuestionnaire'

/** The answers to the questions of one panel. Its only item has the link id of the panel, and all answers. */
export type ObservationResponse = QuestionnaireResponse

/** A file of the laboratory. One that was just chosen has its content in `file`. */
export interface FormAttachment extends LabAttachment {
  file?: string
}

/** All that staff enter of one report. */
export interface LabDataEntryState {
  /** Midnight of the day, where the browser is. */
  collectionDate?: Date
  /** What stands in the date's field while it is no date. It has to be finished before the next save. */
  typedDate?: string
  /** The chosen panels, in the order in which they were chosen. */
  observationQuestionnaires: PanelQuestionnaire[]
  observationResponses: ObservationResponse[]
  vendor?: LabOrganization
  orderingPhysician?: Practitioner
  /** The same for the physician: nobody was chosen for this text. */
  typedPhysician?: string
  presentedForm?: FormAttachment[]
  /** Stored files that staff took off. */
  removedAttachments?: LabAttachment[]
  /** The set that is being corrected, as it was opened. */
  diagnosticReport?: DiagnosticReport
  /** What was sent, while nobody knows whether it has arrived. */
  unconfirmed?: DiagnosticReport[]
}

export const initialState: LabDataEntryState = { observationQuestionnaires: [], observationResponses: [] }

export const panelIdOf = ({ item }: PanelQuestionnaire | ObservationResponse) => item?.[0]?.linkId

/** The answers to one panel. */
export const responseTo = (questionnaire: PanelQuestionnaire, responses: ObservationResponse[]) =>
  responses.find(response => panelIdOf(response) === panelIdOf(questionnaire))
