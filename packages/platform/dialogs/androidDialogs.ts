import { Alert, AppState } from 'react-native'
import { onAppStateChange } from '../appState'
import type { Alert as ShowAlert } from './types'

type Dialog = Parameters<ShowAlert>

/** The first one is on show. */
const waiting: Dialog[] = []
let showings = 0
let isFollowing = false

const showFirst = () => {
  const [dialog] = waiting
  if (!dialog) return
  const [title, message, buttons = [{ text: 'OK' }], options] = dialog
  const showing = ++showings
  const end = (callback?: () => void) => {
    if (waiting[0] !== dialog) return
    waiting.shift()
    showFirst()
    callback?.()
  }
  Alert.alert(
    title,
    message,
    buttons.map(button => ({ ...button, onPress: () => end(button.onPress) })),
    {
      ...options,
      // Android also sends it for a dialog that is shown again, and when it makes the app's window anew.
      onDismiss: () => {
        if (showing === showings && AppState.currentState !== 'background') end(options?.onDismiss)
      },
    },
  )
}

/**
 * Android has a single dialog: the next one would close it unanswered, so it waits. What was asked for in the background
 * never shows, and what was on show may be gone with the window, so each return to the app shows the first one again.
 */
export const alertOnAndroid: ShowAlert = (...dialog) => {
  if (!isFollowing) {
    isFollowing = true
    onAppStateChange(state => {
      if (state === 'active') showFirst()
    })
  }
  waiting.push(dialog)
  if (waiting.length === 1) showFirst()
}
