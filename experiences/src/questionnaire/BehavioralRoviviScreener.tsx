import { type AnalyticsClient, type RestClient } from '@zelto/components/context/clients'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { type QuestionnaireResponse } from '@zelto/components/questionnaire/fhir'
import { setSubItemResponse } from '@zelto/components/questionnaire/responses'
import { platformName } from '@zelto/platform/name'
import { type ScreenerAnswer, type ScreenerFollowUp } from '@zelto/wire/screeners'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { DoneView } from './DoneView'
import {
  trackScreenerAnswerClicked,
  trackScreenerCompletionScreenViewed,
  trackScreenerFollowUpViewed,
} from './events'
import { FollowUpView, type ImageMap } from './FollowUpView'
import { Header } from './Header'
import { openPath } from './openPath'
import { QuestionList } from './QuestionList'
import {
  canBeCompleted,
  deserializeQuestionnaire,
  getFlattenedQuestionnaireItemLinkIds,
  type ScreenerQuestionnaire,
  serializeQuestionnaireResponse,
} from './questionnaire'
import { calculateQuestionnaireBodyHeightInPixels } from './sizes'

// Both count from the last answer.
const SEND_MS = 400
const CLOSE_MS = 4000

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    marginTop: platformName === 'web' ? 0 : 25,
    outlineWidth: 0,
  },
  loading: { justifyContent: 'center' },
})

interface Props {
  client: RestClient
  analyticsClient: AnalyticsClient
  zeltoId: string
  fhirQuestionnaireId: string
  /** The action that assigned the questionnaire. */
  patientActionId: string
  imageMap: ImageMap
  /** Opens a path of the host. */
  navigationFn?: (path: string) => void
  /** Closes the questionnaire. */
  dismissFn?: () => void
  /** Called once the answers are accepted, which may be after the questionnaire has closed. */
  onCompleted?: () => void
  /** Says what has failed. The questionnaire is still to be answered, and closes. */
  onFailed?: (step: 'load' | 'send', thrown: unknown) => void
  /** Whether a skill is offered after the answers. */
  followUpActionsEnabled?: boolean
}

export const InnerBehavioralRoviviScreener = ({
  client,
  analyticsClient,
  zeltoId,
  fhirQuestionnaireId,
  patientActionId,
  imageMap,
  navigationFn,
  dismissFn = () => openPath('/'),
  onCompleted,
  onFailed,
  followUpActionsEnabled = false,
}: Props) => {
  const { height, width } = useWindowDimensions()
  const [questionnaire, setQuestionnaire] = useState<ScreenerQuestionnaire>()
  const [response, setResponse] = useState<QuestionnaireResponse>({ status: 'in-progress', item: [] })
  const [isDone, setDone] = useState(false)
  const [isFollowUpDue, setFollowUpDue] = useState(false)
  const [followUp, setFollowUp] = useState<ScreenerFollowUp>()

  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  const close = () => {
    if (isOpen.current) dismissFn()
    isOpen.current = false
  }
  const fail = (step: 'load' | 'send', thrown: unknown) => {
    onFailed?.(step, thrown)
    close()
  }

  const facts = { analyticsClient, patientActionId }
  const path = `/api/v1/screeners/${encodeURIComponent(fhirQuestionnaireId)}`
  const query = `?patientActionId=${encodeURIComponent(patientActionId)}`

  const load = useEffectEvent(async () => {
    const loaded = deserializeQuestionnaire((await client.get(path + query)) as ScreenerAnswer)
    if (!canBeCompleted(loaded)) throw new Error('This questionnaire can not be completed')
    return loaded
  })
  const failToLoad = useEffectEvent((thrown: unknown) => fail('load', thrown))
  useEffect(() => void load().then(setQuestionnaire, failToLoad), [])

  const send = useEffectEvent(async () => {
    setDone(true)
    trackScreenerCompletionScreenViewed(facts)
    try {
      const body = serializeQuestionnaireResponse(response, questionnaire!, zeltoId)
      setFollowUp(((await client.post(`${path}/response${query}`, body)) as ScreenerFollowUp) ?? {})
    } catch (thrown) {
      return fail('send', thrown)
    }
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

  // What had the keyboard's focus is gone with the questions.
  const column = useRef<View>(null)
  useEffect(() => {
    if (isDone && platformName === 'web') column.current?.focus()
  }, [isDone])

  const bodyHeight = calculateQuestionnaireBodyHeightInPixels(height, platformName)
  if (!questionnaire)
    return (
      <View style={[styles.column, styles.loading, { minHeight: bodyHeight }]}>
        <Spinner size="large" />
      </View>
    )
  return (
    <View ref={column} tabIndex={-1} style={styles.column}>
      {isFollowUpDue && followUp ? (
        <FollowUpView
          {...{ ...facts, imageMap, height, width, navigationFn }}
          followUpActivity={followUp}
          dismissFn={close}
        />
      ) : (
        <>
          <Header title={questionnaire.title ?? ''} current={current} total={total} height={height} />
          {isDone ? (
            <DoneView height={bodyHeight} />
          ) : (
            <QuestionList
              questionnaire={questionnaire}
              response={response}
              onAnswer={(question, answer) => {
                setSubItemResponse(answer, response, setResponse)
                trackScreenerAnswerClicked({
                  ...facts,
                  questionDisplay: question,
                  answerDisplay: answer.answer?.[0]?.valueCoding?.display ?? '',
                })
              }}
              height={bodyHeight}
              width={width}
            />
          )}
        </>
      )}
    </View>
  )
}

/** A questionnaire about how somebody is doing, one question after the other. */
export const BehavioralRoviviScreener = withZelto(InnerBehavioralRoviviScreener)
