import { keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { type ScreenProps, updateProps, useContentTop } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { tID } from '@zelto/utils/testId'
import { useEffect, useMemo, useState } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useMainScreen } from '../../navigation/screenTracking'
import { Coaching } from './Coaching'
import { CoachingScreenContext } from './CoachingScreenContext'
import { usePage } from './usePage'

/** How long the screen keeps its `body`. Without it, a screen can later suggest the same text again, which then counts as new. */
const BODY_LIFETIME_MS = 5000

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

interface Props extends ScreenProps {
  /** A text from another screen, which the chat puts into its message box as a suggestion. */
  body?: string
  /** The index of the page that a link opens. */
  initialIndex?: number
}

/** The Coaching tab, in which a patient writes to the care team and finds quick answers. */
const CoachingScreen = ({ componentId, body, initialIndex }: Props) => {
  useMainScreen(componentId)
  // When the screen appears again, it shows its first page, unless only the camera or the photo library has covered it.
  const [canReset, setCanReset] = useState(true)
  const [index, setIndex] = usePage({ componentId, linkedIndex: initialIndex, canReset })

  useEffect(() => {
    if (!body) return undefined
    const timer = setTimeout(() => updateProps(componentId, { body: undefined }), BODY_LIFETIME_MS)
    return () => clearTimeout(timer)
  }, [componentId, body])

  const context = useMemo(
    () => ({
      body: body ?? null,
      allowSubTabToResetWhenComponentDisappears: canReset,
      setAllowSubTabToResetWhenComponentDisappears: setCanReset,
    }),
    [body, canReset],
  )
  return (
    // Also around the heading, which changes its height when the phone is turned. A `KeyboardAvoidingView` below it wouldn't notice
    // that it has moved.
    <KeyboardAvoidingView
      testID={tID('coaching-container')}
      behavior={keyboardAvoidViewBehavior()}
      keyboardVerticalOffset={useContentTop()}
      style={styles.screen}
    >
      <CoachingScreenContext.Provider value={context}>
        <Coaching index={index} setIndex={setIndex} />
      </CoachingScreenContext.Provider>
    </KeyboardAvoidingView>
  )
}
CoachingScreen.options = { topBar: { visible: false } }

export default CoachingScreen
