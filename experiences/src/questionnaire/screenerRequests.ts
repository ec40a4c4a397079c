import { type RestClient } from '@zelto/components/context/clients'
import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { type ScreenerAnswer, type ScreenerFollowUp } from '@zelto/wire/screeners'
import { deserializeQuestionnaire, type ScreenerQuestionnaire } from './deserializeQuestionnaire'
import {
  canBeCompleted,
  getFlattenedQuestionnaireItemLinkIds,
  serializeQuestionnaireResponse,
} from './questionnaire'
import { type FailedSubmission, submissions } from './submissions'

/** A questionnaire that was assigned to a patient, and the client for its requests. */
export interface Screener {
  client: RestClient
  zeltoId: string
  fhirQuestionnaireId: string
  /** The action that assigned the questionnaire. */
  patientActionId: string
}

const screenerUrl = ({ fhirQuestionnaireId, patientActionId }: Screener, subpath = '') =>
  `/api/v1/screeners/${encodeURIComponent(fhirQuestionnaireId)}${subpath}?patientActionId=${encodeURIComponent(patientActionId)}`

/**
 * Loads the questionnaire, with the answers to restore from a failed submission. If an earlier submission is still pending,
 * waits for its outcome first. Resolves to undefined if that was accepted: nothing is left to answer then.
 */
export const loadScreener = async (screener: Screener) => {
  const { client, patientActionId } = screener
  const submission = await submissions.get(patientActionId)
  if (submission?.outcome === 'accepted') return undefined
  const isStale = !!submission && isOverADayAgo(submission.answeredAt)
  if (isStale) submissions.delete(patientActionId)

  const questionnaire = deserializeQuestionnaire((await client.get(screenerUrl(screener))) as ScreenerAnswer)
  if (!canBeCompleted(questionnaire)) throw new Error('This questionnaire can not be completed')

  // The questionnaire may have changed since, so answers to questions that no longer exist are dropped.
  const linkIds = getFlattenedQuestionnaireItemLinkIds(questionnaire)
  const failedAnswers = submission && !isStale ? submission.answers : []
  const answers = failedAnswers.filter(({ linkId }) => linkIds.includes(linkId))
  // The questionnaire is submitted when its last question is answered. So if all answers could be restored, the last one is
  // left out, and the patient answers that question again.
  const isComplete = answers.length === linkIds.length
  return { questionnaire, answers: isComplete ? answers.slice(0, -1) : answers }
}

/**
 * Submits all answers, and resolves to the skill that the back end suggests next. Rejects if the request fails. The answers
 * are then kept in `submissions`, for `loadScreener` to restore them.
 */
export const sendAnswers = async (
  screener: Screener,
  questionnaire: ScreenerQuestionnaire,
  response: QuestionnaireResponse,
): Promise<ScreenerFollowUp> => {
  const { client, zeltoId, patientActionId } = screener
  const body = serializeQuestionnaireResponse(response, questionnaire, zeltoId)
  const request = client.post(screenerUrl(screener, '/response'), body)

  const answers = response.item!
  const now = Date.now()
  const previous = submissions.get(patientActionId)
  const keepAnswers = async (): Promise<FailedSubmission> => {
    const restored = await previous
    // Restored answers keep their first date, so that they become stale a day after they were given.
    const answeredAt = restored?.outcome === 'failed' ? restored.answeredAt : now
    return { outcome: 'failed', answers, answeredAt }
  }
  submissions.set(
    patientActionId,
    request.then(() => ({ outcome: 'accepted' }) as const, keepAnswers),
  )

  const followUp = (await request) as ScreenerFollowUp | undefined
  submissions.delete(patientActionId)
  return followUp ?? {}
}
