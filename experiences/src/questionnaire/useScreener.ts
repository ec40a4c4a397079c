import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type QuestionnaireResponse, type ResponseItem } from '@zelto/components/questionnaire/fhir'
import { setSubItemResponse } from '@zelto/components/questionnaire/responses'
import { useThrottledCallback } from '@zelto/ui-kit/hooks/useThrottledCallback'
import { type ScreenerFollowUp } from '@zelto/wire/screeners'
import { useEffect, useEffectEvent, useState } from 'react'
import { type ScreenerQuestionnaire } from './deserializeQuestionnaire'
import {
  trackScreenerAnswerClicked,
  trackScreenerCompletionScreenViewed,
  trackScreenerFollowUpViewed,
} from './events'
import { openInBrowser } from './openInBrowser'
import { getFlattenedQuestionnaireItemLinkIds } from './questionnaire'
import { loadScreener, type Screener, sendAnswers } from './screenerRequests'
import { useCloseOnce } from './useCloseOnce'

/** The time from the last answer until all are sent. The patient can still change the answers meanwhile. */
const SEND_DELAY_MS = 400
/** The time from the last answer until the questionnaire closes, or suggests a skill. The patient is thanked meanwhile. */
const END_DELAY_MS = 4000

/** An answered question moves up, so the second press of a double press would hit another choice. */
const DOUBLE_PRESS_MS = 250

export interface ScreenerOptions extends Screener {
  analyticsClient: AnalyticsClient
  /** Closes the questionnaire. */
  dismissFn?: () => void
  /** Called once the back end has accepted the answers, which may be after the questionnaire has closed. */
  onCompleted?: () => void
  /** Called when the questionnaire can't be loaded or its answers are refused. It closes, and remains to be answered. */
  onFailed?: (step: 'load' | 'send', error: unknown) => void
  /** Whether a skill is suggested after the thanks. */
  followUpActionsEnabled?: boolean
}

/**
 * How far the answers are: still being given, on their way, or accepted. The back end then suggests a skill, the `followUp`.
 */
type Submission =
  | { status: 'open' }
  | { status: 'sending' }
  | { status: 'accepted'; followUp: ScreenerFollowUp }

/** Loads a questionnaire, collects its answers, and submits them after the last one. */
export const useScreener = ({
  analyticsClient,
  dismissFn = () => openInBrowser('/'),
  onCompleted,
  onFailed,
  followUpActionsEnabled = false,
  ...screener
}: ScreenerOptions) => {
  const [questionnaire, setQuestionnaire] = useState<ScreenerQuestionnaire>()
  const [response, setResponse] = useState<QuestionnaireResponse>({ status: 'in-progress', item: [] })
  const [submission, setSubmission] = useState<Submission>({ status: 'open' })
  const [isFollowUpDue, setFollowUpDue] = useState(false)
  const close = useCloseOnce(dismissFn)
  const analytics = { analyticsClient, patientActionId: screener.patientActionId }

  const fail = useEffectEvent((step: 'load' | 'send', error: unknown) => {
    onFailed?.(step, error)
    close()
  })

  const load = useEffectEvent(() => loadScreener(screener))
  const start = useEffectEvent((loaded: Awaited<ReturnType<typeof loadScreener>>) => {
    // Nothing is loaded if the questionnaire has been answered meanwhile.
    if (!loaded) return close()
    setQuestionnaire(loaded.questionnaire)
    setResponse({ status: 'in-progress', item: loaded.answers })
  })
  useEffect(() => void load().then(start, error => fail('load', error)), [])

  const submit = useEffectEvent(async () => {
    setSubmission({ status: 'sending' })
    try {
      const followUp = await sendAnswers(screener, questionnaire!, response)
      setSubmission({ status: 'accepted', followUp })
    } catch (error) {
      return fail('send', error)
    }
    trackScreenerCompletionScreenViewed(analytics)
    onCompleted?.()
  })

  // The back end suggests the skill when it accepts the answers. On a slow connection they may still be on their way when the
  // skill is due, which then appears later.
  const suggestedSkill = submission.status === 'accepted' ? submission.followUp : undefined
  const end = useEffectEvent(() => {
    if (!followUpActionsEnabled) return close()
    setFollowUpDue(true)
    // Analytics gets this event when the skill is due, even if it appears later, or not at all because the answers are refused.
    trackScreenerFollowUpViewed({ ...analytics, skillName: suggestedSkill?.actionTitle ?? '' })
  })

  const answeredCount = response.item!.length
  const questionCount = questionnaire ? getFlattenedQuestionnaireItemLinkIds(questionnaire).length : 0
  const isComplete = questionCount > 0 && answeredCount === questionCount
  useEffect(() => {
    if (!isComplete) return undefined
    // This timer isn't cleared: the answers are submitted even if the questionnaire has closed by then.
    setTimeout(submit, SEND_DELAY_MS)
    const timer = setTimeout(end, END_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isComplete])

  const answer = useThrottledCallback(
    (questionText: string, item: ResponseItem) => {
      setSubItemResponse(item, response, setResponse)
      trackScreenerAnswerClicked({
        ...analytics,
        questionDisplay: questionText,
        answerDisplay: item.answer?.[0]?.valueCoding?.display ?? '',
      })
    },
    DOUBLE_PRESS_MS,
    { trailing: false },
  )

  return {
    /** Undefined while it is loading. */
    questionnaire,
    response,
    progress: { current: answeredCount, total: questionCount },
    answer,
    submissionStatus: submission.status,
    /** The skill to suggest now. */
    followUp: isFollowUpDue ? suggestedSkill : undefined,
    close,
  }
}
