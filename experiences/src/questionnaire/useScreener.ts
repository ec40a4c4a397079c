import { type AnalyticsClient, type RestClient } from '@zelto/components/context/clients'
import { type QuestionnaireResponse, type ResponseItem } from '@zelto/components/questionnaire/fhir'
import { setSubItemResponse } from '@zelto/components/questionnaire/responses'
import { noop } from '@zelto/utils/noop'
import { type ScreenerAnswer, type ScreenerFollowUp } from '@zelto/wire/screeners'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  trackScreenerAnswerClicked,
  trackScreenerCompletionScreenViewed,
  trackScreenerFollowUpViewed,
} from './events'
import { openPath } from './openPath'
import {
  canBeCompleted,
  deserializeQuestionnaire,
  getFlattenedQuestionnaireItemLinkIds,
  type ScreenerQuestionnaire,
  serializeQuestionnaireResponse,
} from './questionnaire'
import { unsentAnswers } from './unsentAnswers'

// Both count from the last answer.
const SEND_MS = 400
const CLOSE_MS = 4000

/** An answered question moves away, so the second press of a double one would meet another choice. */
const DOUBLE_PRESS_MS = 250

type Step = 'load' | 'send'

export interface ScreenerOptions {
  client: RestClient
  analyticsClient: AnalyticsClient
  zeltoId: string
  fhirQuestionnaireId: string
  /** The action that assigned the questionnaire. */
  patientActionId: string
  /** Closes the questionnaire. */
  dismissFn?: () => void
  /** Called once the answers are accepted, which may be after the questionnaire has closed. */
  onCompleted?: () => void
  /** Called when something has failed: the questionnaire closes, and is still to be answered. */
  onFailed?: (step: Step, thrown: unknown) => void
  /** Whether a skill is offered after the answers. */
  followUpActionsEnabled?: boolean
}

/** Loads a questionnaire, keeps its answers and sends them after the last one. */
export const useScreener = ({
  client,
  analyticsClient,
  zeltoId,
  fhirQuestionnaireId,
  patientActionId,
  dismissFn = () => openPath('/'),
  onCompleted,
  onFailed,
  followUpActionsEnabled = false,
}: ScreenerOptions) => {
  const [questionnaire, setQuestionnaire] = useState<ScreenerQuestionnaire>()
  const [response, setResponse] = useState<QuestionnaireResponse>({ status: 'in-progress', item: [] })
  const [isDone, setDone] = useState(false)
  const [isFollowUpDue, setFollowUpDue] = useState(false)
  const [followUp, setFollowUp] = useState<ScreenerFollowUp>()

  const isClosed = useRef(false)
  useEffect(
    () => () => {
      isClosed.current = true
    },
    [],
  )
  const close = () => {
    if (!isClosed.current) dismissFn()
    isClosed.current = true
  }
  const fail = (step: Step, thrown: unknown) => {
    onFailed?.(step, thrown)
    close()
  }

  const facts = { analyticsClient, patientActionId }
  const path = `/api/v1/screeners/${encodeURIComponent(fhirQuestionnaireId)}`
  const query = `?patientActionId=${encodeURIComponent(patientActionId)}`

  const load = useEffectEvent(async () => {
    // It may have been answered before, and the answers may still be on their way.
    const answers = unsentAnswers.has(patientActionId) ? await unsentAnswers.get(patientActionId) : []
    if (!answers) return undefined
    const loaded = deserializeQuestionnaire((await client.get(path + query)) as ScreenerAnswer)
    if (!canBeCompleted(loaded)) throw new Error('This questionnaire can not be completed')
    const linkIds = getFlattenedQuestionnaireItemLinkIds(loaded)
    return { loaded, answers: answers.filter(({ linkId }) => linkIds.includes(linkId)) }
  })
  const begin = useEffectEvent((found: Awaited<ReturnType<typeof load>>) => {
    if (!found) return close()
    setQuestionnaire(found.loaded)
    setResponse({ status: 'in-progress', item: found.answers })
  })
  const failToLoad = useEffectEvent((thrown: unknown) => fail('load', thrown))
  useEffect(() => void load().then(begin, failToLoad), [])

  const send = useEffectEvent(async () => {
    setDone(true)
    trackScreenerCompletionScreenViewed(facts)
    const body = serializeQuestionnaireResponse(response, questionnaire!, zeltoId)
    const sending = client.post(`${path}/response${query}`, body)
    // Without the last one: giving it again sends them all.
    const left = response.item!.slice(0, -1)
    unsentAnswers.set(
      patientActionId,
      sending.then(noop, () => left),
    )
    try {
      setFollowUp(((await sending) as ScreenerFollowUp) ?? {})
    } catch (thrown) {
      return fail('send', thrown)
    }
    unsentAnswers.delete(patientActionId)
    onCompleted?.()
  })
  const end = useEffectEvent(() => {
    if (!followUpActionsEnabled) return close()
    setFollowUpDue(true)
    trackScreenerFollowUpViewed({ ...facts, skillName: followUp?.actionTitle ?? '' })
  })

  const current = response.item!.length
  const total = questionnaire ? getFlattenedQuestionnaireItemLinkIds(questionnaire).length : 0
  const isComplete = total > 0 && current === total
  useEffect(() => {
    if (!isComplete) return undefined
    // Sent also if the screen is gone by then: the answers must not be lost.
    setTimeout(send, SEND_MS)
    const timer = setTimeout(end, CLOSE_MS)
    return () => clearTimeout(timer)
  }, [isComplete])

  const hasJustAnswered = useRef(false)
  const answer = (question: string, item: ResponseItem) => {
    if (hasJustAnswered.current) return
    hasJustAnswered.current = true
    setTimeout(() => {
      hasJustAnswered.current = false
    }, DOUBLE_PRESS_MS)
    setSubItemResponse(item, response, setResponse)
    trackScreenerAnswerClicked({
      ...facts,
      questionDisplay: question,
      answerDisplay: item.answer?.[0]?.valueCoding?.display ?? '',
    })
  }
  return {
    questionnaire,
    response,
    /** How many questions are answered, of how many. */
    progress: { current, total },
    answer,
    isDone,
    /** The skill to offer now. */
    followUp: isFollowUpDue ? followUp : undefined,
    close,
  }
}
