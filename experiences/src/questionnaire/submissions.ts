import { type ResponseItem } from '@zelto/components/questionnaire/fhir'

/** Answers that the back end didn't accept. The questionnaire starts with them if it is opened again within a day. */
export interface RefusedAnswers {
  outcome: 'refused'
  answers: ResponseItem[]
  answeredAt: number
}

/**
 * Submitted answers that are still on their way or were refused, by the `patientActionId` of the action that assigned the
 * questionnaire. If the questionnaire is opened again meanwhile, it waits for the outcome. Accepted answers are removed. At a
 * logout the host has to clear the map, since the answers belong to the patient.
 */
export const submissions = new Map<string, Promise<{ outcome: 'accepted' } | RefusedAnswers>>()
