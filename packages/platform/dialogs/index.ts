import { Alert } from 'react-native'
import { runWhenVisible } from '../appState'
import { isAndroid } from '../name'
import { alertOnAndroid } from './androidDialogs'
import type { ShowAlert, ShowPrompt } from './types'

export type { DialogButton, DialogOptions, PromptButton } from './types'

/** Shows a system dialog with up to three buttons. In the background it waits for the return to the app. */
export const alert: ShowAlert = (title, message, buttons, options) => {
  if (isAndroid()) alertOnAndroid(title, message, buttons, options)
  else runWhenVisible(() => Alert.alert(title, message, buttons, options))
}

/** Asks for a text in a system dialog. Does nothing on Android, which has none for this. */
export const prompt: ShowPrompt = (...request) => {
  runWhenVisible(() => Alert.prompt(...request))
}
