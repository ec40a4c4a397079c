import { withZelto } from '@zelto/components/context/ZeltoContext'
import { Spinner } from '@zelto/components/progress/Spinner'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { platformName } from '@zelto/platform/name'
import { useEffect, useRef } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { DoneView } from './DoneView'
import { FollowUpView, type ImageMap } from './FollowUpView'
import { Header } from './Header'
import { QuestionList } from './QuestionList'
import { getQuestionnaireTitle } from './questionnaire'
import { calculateQuestionnaireBodyHeightInPixels } from './sizes'
import { type ScreenerOptions, useScreener } from './useScreener'

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    marginTop: platformName === 'web' ? 0 : 25,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  loading: { justifyContent: 'center' },
})

interface Props extends ScreenerOptions {
  imageMap: ImageMap
  /** Opens a path of the host. */
  navigationFn?: (path: string) => void
}

export const InnerBehavioralRoviviScreener = ({ imageMap, navigationFn, ...options }: Props) => {
  const { height, width } = useWindowDimensions()
  const { questionnaire, response, progress, answer, isSending, isAccepted, followUp, close } =
    useScreener(options)

  // What had the keyboard's focus is gone with the questions.
  const column = useRef<View>(null)
  useEffect(() => {
    if (isSending && platformName === 'web') moveFocus(column.current)
  }, [isSending])

  const bodyHeight = calculateQuestionnaireBodyHeightInPixels(height, platformName)
  const waiting = (
    <View style={[styles.column, styles.loading, { minHeight: bodyHeight }]}>
      <Spinner size="large" />
    </View>
  )
  if (!questionnaire) return waiting
  if (followUp)
    return (
      <View ref={column} tabIndex={-1} style={styles.column}>
        <FollowUpView
          analyticsClient={options.analyticsClient}
          patientActionId={options.patientActionId}
          followUpActivity={followUp}
          dismissFn={close}
          {...{ imageMap, height, width, navigationFn }}
        />
      </View>
    )
  return (
    <View ref={column} tabIndex={-1} style={styles.column}>
      <Header title={getQuestionnaireTitle(questionnaire)} {...progress} height={height} />
      {isAccepted ? (
        <DoneView height={bodyHeight} />
      ) : isSending ? (
        waiting
      ) : (
        <QuestionList
          questionnaire={questionnaire}
          response={response}
          onAnswer={answer}
          height={bodyHeight}
          width={width}
        />
      )}
    </View>
  )
}

/** A questionnaire about how somebody is doing, one question after the other. */
export const BehavioralRoviviScreener = withZelto(InnerBehavioralRoviviScreener)
