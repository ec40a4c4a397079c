import { type ResponseItem } from '@zelto/components/questionnaire/fhir'

/** Answers that the back end didn't accept. The questionnaire starts with them if it is opened again within a day. */
export interface RefusedAnswers {
  outcome: 'refused'
  answers: ResponseItem[]
  answeredAt: number
}

/**
 * The questionnaires that were submitted since the app was started, by the `patientActionId` of the action that assigned them.
 * An accepted one is removed. The host clears the map at a logout, since the answers belong to the person.
 */
export const submissions = new Map<string, Promise<{ outcome: 'accepted' } | RefusedAnswers>>()
