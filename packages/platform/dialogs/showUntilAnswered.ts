import { Alert, AppState } from 'react-native'
import { onAppStateChange } from '../appState'
import type { ShowAlert } from './types'

/**
 * Shows a dialog on Android, and shows it again after each return to the app, until the person has answered it. React
 * Native's `Alert` alone would lose it in the background: Android may destroy the app's window there, and a dialog that
 * is requested there never appears (DialogModule.kt).
 *
 * `onAnswered` is called once. It gets the callback of the pressed button, or `onDismiss` if the person has closed the
 * dialog.
 */
export const showUntilAnswered = (
  [title, message, buttons = [{ text: 'OK' }], options]: Parameters<ShowAlert>,
  onAnswered: (callback?: () => void) => void,
) => {
  let isAnswered = false
  const answer = (callback?: () => void) => {
    // A second answer can come from a dialog that was just being replaced by `show`.
    if (isAnswered) return
    isAnswered = true
    stopShowing()
    onAnswered(callback)
  }

  let showCount = 0
  const show = () => {
    showCount += 1
    const showNumber = showCount
    const onDismiss = () => {
      // Android also calls this when nobody has closed the dialog: when `show` replaces it, and when the system
      // destroys the app's window in the background.
      const isReplaced = showNumber < showCount
      const isAppHidden = AppState.currentState === 'background'
      if (!isReplaced && !isAppHidden) answer(options?.onDismiss)
    }
    const answeringButtons = buttons.map(button => ({ ...button, onPress: () => answer(button.onPress) }))
    Alert.alert(title, message, answeringButtons, { ...options, onDismiss })
  }

  const stopShowing = onAppStateChange(state => {
    if (state === 'active') show()
  })
  show()
}
