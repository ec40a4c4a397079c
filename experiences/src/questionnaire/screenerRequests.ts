import { type RestClient } from '@zelto/components/context/clients'
import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { noop } from '@zelto/utils/noop'
import { type ScreenerAnswer, type ScreenerFollowUp } from '@zelto/wire/screeners'
import {
  canBeCompleted,
  deserializeQuestionnaire,
  getFlattenedQuestionnaireItemLinkIds,
  type ScreenerQuestionnaire,
  serializeQuestionnaireResponse,
} from './questionnaire'
import { unsentAnswers } from './unsentAnswers'

export interface Screener {
  client: RestClient
  zeltoId: string
  fhirQuestionnaireId: string
  /** The action that assigned the questionnaire. */
  patientActionId: string
}

const pathOf = ({ fhirQuestionnaireId }: Screener) =>
  `/api/v1/screeners/${encodeURIComponent(fhirQuestionnaireId)}`
const queryOf = ({ patientActionId }: Screener) => `?patientActionId=${encodeURIComponent(patientActionId)}`

/** The questionnaire, and the answers with which it begins. Nothing if it has been answered meanwhile. */
export const loadScreener = async (screener: Screener) => {
  const { client, patientActionId } = screener
  // It may have been answered before, and the answers may still be on their way.
  const unsent = unsentAnswers.get(patientActionId)
  const refused = await unsent
  if (unsent && !refused) return undefined
  const isOutdated = !!refused && isOverADayAgo(refused.answeredAt)
  if (isOutdated) unsentAnswers.delete(patientActionId)
  const answers = refused && !isOutdated ? refused.answers : []
  const questionnaire = deserializeQuestionnaire(
    (await client.get(pathOf(screener) + queryOf(screener))) as ScreenerAnswer,
  )
  if (!canBeCompleted(questionnaire)) throw new Error('This questionnaire can not be completed')
  const linkIds = getFlattenedQuestionnaireItemLinkIds(questionnaire)
  return { questionnaire, answers: answers.filter(({ linkId }) => linkIds.includes(linkId)) }
}

/** Sends all answers, and gives the skill to offer next. Refused ones are kept for the next time. */
export const sendAnswers = async (
  screener: Screener,
  questionnaire: ScreenerQuestionnaire,
  response: QuestionnaireResponse,
): Promise<ScreenerFollowUp> => {
  const { client, zeltoId, patientActionId } = screener
  const body = serializeQuestionnaireResponse(response, questionnaire, zeltoId)
  const sending = client.post(`${pathOf(screener)}/response${queryOf(screener)}`, body)
  // Without the last one: giving it again sends them all. That makes the others no newer.
  const answers = response.item!.slice(0, -1)
  const answeredAt = Date.now()
  const earlier = unsentAnswers.get(patientActionId)
  unsentAnswers.set(
    patientActionId,
    sending.then(noop, async () => ({ answeredAt, ...(await earlier), answers })),
  )
  const followUp = (await sending) as ScreenerFollowUp | undefined
  unsentAnswers.delete(patientActionId)
  return followUp ?? {}
}
