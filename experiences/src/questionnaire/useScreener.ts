import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type QuestionnaireResponse, type ResponseItem } from '@zelto/components/questionnaire/fhir'
import { setSubItemResponse } from '@zelto/components/questionnaire/responses'
import { useThrottledCallback } from '@zelto/ui-kit/hooks/useThrottledCallback'
import { useEffect, useEffectEvent, useState } from 'react'
import { type ScreenerQuestionnaire } from './deserializeQuestionnaire'
import { trackScreenerAnswerClicked } from './events'
import { openInBrowser } from './openInBrowser'
import { getFlattenedQuestionnaireItemLinkIds } from './questionnaire'
import { loadScreener, type Screener, sendAnswers } from './screenerRequests'
import { useCloseOnce } from './useCloseOnce'
import { useSubmission } from './useSubmission'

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

/** Loads a questionnaire and collects its answers. `useSubmission` submits them after the last one. */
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
  const close = useCloseOnce(dismissFn)
  const analytics = { analyticsClient, patientActionId: screener.patientActionId }

  const load = useEffectEvent(() => loadScreener(screener))
  const start = useEffectEvent((loaded: Awaited<ReturnType<typeof loadScreener>>) => {
    // Nothing is loaded if the questionnaire has been answered meanwhile.
    if (!loaded) return close()
    setQuestionnaire(loaded.questionnaire)
    setResponse({ status: 'in-progress', item: loaded.answers })
  })
  const failToLoad = useEffectEvent((error: unknown) => {
    onFailed?.('load', error)
    close()
  })
  useEffect(() => void load().then(start, failToLoad), [])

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

  const answeredCount = response.item!.length
  const questionCount = questionnaire ? getFlattenedQuestionnaireItemLinkIds(questionnaire).length : 0
  const { submissionStatus, followUp } = useSubmission({
    isComplete: questionCount > 0 && answeredCount === questionCount,
    send: () => sendAnswers(screener, questionnaire!, response),
    onAccepted: onCompleted,
    onRefused: error => {
      onFailed?.('send', error)
      close()
    },
    followUpActionsEnabled,
    close,
    analytics,
  })
  return {
    /** Undefined while it is loading. */
    questionnaire,
    response,
    progress: { current: answeredCount, total: questionCount },
    answer,
    submissionStatus,
    followUp,
    close,
  }
}
