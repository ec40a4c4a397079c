import { type ResponseItem } from '@zelto/components/questionnaire/fhir'

interface RefusedAnswers {
  answers: ResponseItem[]
  answeredAt: number
}

/**
 * By the action that asked for them: answers on their way, or refused. A promise gives nothing once they are accepted, and
 * after a failure those with which the questionnaire begins when it is opened again within a day. The host clears them at a
 * logout.
 */
export const unsentAnswers = new Map<string, Promise<RefusedAnswers | void>>()
