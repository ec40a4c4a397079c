import { openBrowserDialog } from './openBrowserDialog'
import type { Alert, Prompt } from './types'

export type { DialogButton, DialogOptions, PromptButton } from './types'

export const alert: Alert = (title, message, buttons, options) => {
  openBrowserDialog({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], ...options })
}

export const prompt: Prompt = (title, message, answer, _type, defaultValue) => {
  const text = window.prompt([title, message].filter(Boolean).join('\n\n'), defaultValue)
  if (typeof answer === 'function') return text === null ? undefined : answer(text)
  answer?.find(({ style }) => (style === 'cancel') === (text === null))?.onPress?.(text ?? undefined)
}
