import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type QuestionnaireResponse, type ResponseItem } from '@zelto/components/questionnaire/fhir'
import { setSubItemResponse } from '@zelto/components/questionnaire/responses'
import { useThrottledCallback } from '@zelto/ui-kit/hooks/useThrottledCallback'
import { type ScreenerFollowUp } from '@zelto/wire/screeners'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  trackScreenerAnswerClicked,
  trackScreenerCompletionScreenViewed,
  trackScreenerFollowUpViewed,
} from './events'
import { openPath } from './openPath'
import { getFlattenedQuestionnaireItemLinkIds, type ScreenerQuestionnaire } from './questionnaire'
import { loadScreener, type Screener, sendAnswers } from './screenerRequests'

// Both count from the last answer.
const SEND_MS = 400
const CLOSE_MS = 4000

/** An answered question moves away, so the second press of a double one would meet another choice. */
const DOUBLE_PRESS_MS = 250

type Step = 'load' | 'send'

export interface ScreenerOptions extends Screener {
  analyticsClient: AnalyticsClient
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
  analyticsClient,
  dismissFn = () => openPath('/'),
  onCompleted,
  onFailed,
  followUpActionsEnabled = false,
  ...screener
}: ScreenerOptions) => {
  const [questionnaire, setQuestionnaire] = useState<ScreenerQuestionnaire>()
  const [response, setResponse] = useState<QuestionnaireResponse>({ status: 'in-progress', item: [] })
  const [isSending, setSending] = useState(false)
  const [isAccepted, setAccepted] = useState(false)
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

  const facts = { analyticsClient, patientActionId: screener.patientActionId }

  const load = useEffectEvent(() => loadScreener(screener))
  const begin = useEffectEvent((found: Awaited<ReturnType<typeof load>>) => {
    if (!found) return close()
    setQuestionnaire(found.questionnaire)
    setResponse({ status: 'in-progress', item: found.answers })
  })
  const failToLoad = useEffectEvent((thrown: unknown) => fail('load', thrown))
  useEffect(() => void load().then(begin, failToLoad), [])

  const send = useEffectEvent(async () => {
    setSending(true)
    try {
      setFollowUp(await sendAnswers(screener, questionnaire!, response))
    } catch (thrown) {
      return fail('send', thrown)
    }
    setAccepted(true)
    trackScreenerCompletionScreenViewed(facts)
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

  const answer = useThrottledCallback(
    (question: string, item: ResponseItem) => {
      setSubItemResponse(item, response, setResponse)
      trackScreenerAnswerClicked({
        ...facts,
        questionDisplay: question,
        answerDisplay: item.answer?.[0]?.valueCoding?.display ?? '',
      })
    },
    DOUBLE_PRESS_MS,
    { trailing: false },
  )
  return {
    questionnaire,
    response,
    /** How many questions are answered, of how many. */
    progress: { current, total },
    answer,
    /** The questions are over: the answers are on their way, or have arrived. */
    isSending,
    isAccepted,
    /** The skill to offer now. */
    followUp: isFollowUpDue ? followUp : undefined,
    close,
  }
}
