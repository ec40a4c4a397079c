/*
 * Wraps the coaching chat for applicants, so that the keyboard doesn't cover it, and tells the
 * chat whether its screen is visible.
 */
import { keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { type ScreenProps, useContentTop, useIsVisible } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useMainScreen } from '../../../navigation/screenTracking'
import CoachingChat from '../../coaching/chat/CoachingChat'

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

/** Where an applicant writes to the enrollment advisor. */
const EnrollmentCoachingScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // The two hooks in the markup run on each render, so no early return may come before them. The
  // offset is where the content starts, since the top bar takes space above this view.
  return (
    <KeyboardAvoidingView
      testID={tID('coaching-container')}
      behavior={keyboardAvoidViewBehavior()}
      keyboardVerticalOffset={useContentTop()}
      style={styles.screen}
    >
      <CoachingChat isVisible={useIsVisible()} />
    </KeyboardAvoidingView>
  )
}
EnrollmentCoachingScreen.options = { topBar: { visible: true, title: { text: messages.messaging } } }

export default EnrollmentCoachingScreen
