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
    // No focus ring, since the column can't be pressed. Browsers only hide their own outline if its style is set too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  spinner: { justifyContent: 'center' },
})

interface Props extends ScreenerOptions {
  /** The pictures of the skills that may be suggested at the end. */
  imageMap: ImageMap
  /** Opens a path of the host's site, for the article about a suggested skill. */
  navigationFn?: (path: string) => void
}

export const InnerBehavioralRoviviScreener = ({ imageMap, navigationFn, ...options }: Props) => {
  const { height, width } = useWindowDimensions()
  const { questionnaire, response, progress, answer, submissionStatus, followUp, close } =
    useScreener(options)

  // In a browser the focus is lost when the questions disappear, and Tab would start again at the top of the page. Phones
  // move the focus themselves.
  const column = useRef<View>(null)
  const areQuestionsGone = submissionStatus !== 'open'
  useEffect(() => {
    if (areQuestionsGone && platformName === 'web') moveFocus(column.current)
  }, [areQuestionsGone])

  const bodyHeight = calculateQuestionnaireBodyHeightInPixels(height, platformName)
  const spinner = (
    <View style={[styles.column, styles.spinner, { minHeight: bodyHeight }]}>
      <Spinner size="large" />
    </View>
  )
  // If loading fails, `useScreener` closes the questionnaire.
  if (!questionnaire) return spinner
  if (followUp)
    return (
      <View ref={column} tabIndex={-1} style={styles.column}>
        <FollowUpView
          analyticsClient={options.analyticsClient}
          patientActionId={options.patientActionId}
          followUpActivity={followUp}
          imageMap={imageMap}
          height={height}
          width={width}
          navigationFn={navigationFn}
          dismissFn={close}
        />
      </View>
    )
  return (
    <View ref={column} tabIndex={-1} style={styles.column}>
      <Header title={getQuestionnaireTitle(questionnaire)} {...progress} height={height} />
      {submissionStatus === 'open' && (
        <QuestionList
          questionnaire={questionnaire}
          response={response}
          onAnswer={answer}
          height={bodyHeight}
          width={width}
        />
      )}
      {submissionStatus === 'sending' && spinner}
      {submissionStatus === 'accepted' && <DoneView height={bodyHeight} />}
    </View>
  )
}

/**
 * A questionnaire about how the patient is doing. In names of the programme, "Rovivi" stands for health. Each answer reveals
 * the next question, and the last one submits them all. Then it thanks the patient, suggests a skill if the host wants that,
 * and closes by itself.
 */
export const BehavioralRoviviScreener = withZelto(InnerBehavioralRoviviScreener)
