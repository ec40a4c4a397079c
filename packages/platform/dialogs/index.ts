import { Alert } from 'react-native'
import type { Alert as ShowAlert } from './types'

export type { DialogButton, DialogOptions } from './types'

export const alert: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options)
