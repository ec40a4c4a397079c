import { Alert, AppState } from 'react-native'
import { onAppStateChange } from '../appState'
import type { ShowAlert } from './types'

type Dialog = Parameters<ShowAlert>

/** Dialogs that the person hasn't answered yet. The first one is on the screen. */
const queue: Dialog[] = []

/**
 * Shows a dialog on Android as soon as all earlier ones have been answered.
 *
 * React Native's `Alert` alone would lose dialogs there (see its DialogModule.kt): a new one closes the one on the
 * screen, and one that is requested while the app is in the background never appears.
 */
export const alertOnAndroid: ShowAlert = (...dialog) => {
  queue.push(dialog)
  if (queue.length === 1) showFirstInQueue()
}

const showFirstInQueue = () => {
  const [dialog] = queue
  if (!dialog) return
  showUntilAnswered(dialog, callback => {
    queue.shift()
    showFirstInQueue()
    callback?.()
  })
}

/**
 * Shows a dialog, and shows it again after each return to the app, since Android may have closed it in the background.
 * Calls `onAnswered` once, with the callback of the pressed button, or with `onDismiss` if the person has closed the
 * dialog.
 */
const showUntilAnswered = (
  [title, message, buttons = [{ text: 'OK' }], options]: Dialog,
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
      // Android also calls this when nobody has closed the dialog: when `show` replaces it, and when the system destroys
      // the app's window in the background.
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
