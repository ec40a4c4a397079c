import { type ResponseItem } from '@zelto/components/questionnaire/fhir'

/**
 * Answers that couldn't be submitted, because the back end has refused them or the connection was lost. The questionnaire starts with
 * them if it is opened again within a day.
 */
export interface FailedSubmission {
  outcome: 'failed'
  answers: ResponseItem[]
  answeredAt: number
}

/**
 * Submitted answers that are still on their way or couldn't be submitted, by the `patientActionId` of the action that assigned the
 * questionnaire. If the questionnaire is opened again meanwhile, it waits for the outcome. Accepted answers are removed. At a
 * logout the host has to clear the map, since the answers belong to the patient.
 */
export const submissions = new Map<string, Promise<{ outcome: 'accepted' } | FailedSubmission>>()
