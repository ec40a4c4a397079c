import { Alert } from 'react-native'
import type { Alert as ShowAlert, Prompt } from './types'

export type { DialogButton, DialogOptions, PromptButton } from './types'

export const alert: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options)

export const prompt: Prompt = (...request) => Alert.prompt(...request)
