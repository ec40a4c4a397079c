import { Alert } from 'react-native'
import { whenOnShow } from '../appState'
import { isAndroid } from '../name'
import { alertOnAndroid } from './androidDialogs'
import type { Alert as ShowAlert, Prompt } from './types'

export type { DialogButton, DialogOptions, PromptButton } from './types'

export const alert: ShowAlert = (title, message, buttons, options) => {
  if (isAndroid()) alertOnAndroid(title, message, buttons, options)
  else whenOnShow(() => Alert.alert(title, message, buttons, options))
}

export const prompt: Prompt = (...request) => {
  whenOnShow(() => Alert.prompt(...request))
}
