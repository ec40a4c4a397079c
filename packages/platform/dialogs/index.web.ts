import { openBrowserDialog } from './openBrowserDialog'
import type { ShowAlert, ShowPrompt } from './types'

export type { DialogButton, DialogOptions, PromptButton } from './types'

/** Shows a dialog that looks like the one of a phone. */
export const alert: ShowAlert = (title, message, buttons, options) => {
  openBrowserDialog({ title, message, buttons: buttons?.length ? buttons : [{ text: 'OK' }], ...options })
}

/**
 * Asks for a text with `window.prompt`. Its buttons are always "OK" and "Cancel", so "Cancel" stands for the given
 * button with the style "cancel", and "OK" for the first of the others.
 */
export const prompt: ShowPrompt = (title, message, answer, _type, defaultValue) => {
  const typedText = window.prompt([title, message].filter(Boolean).join('\n\n'), defaultValue)
  const isCancelled = typedText === null

  if (typeof answer === 'function') {
    if (!isCancelled) answer(typedText)
    return
  }
  const cancelButton = answer?.find(({ style }) => style === 'cancel')
  const confirmButton = answer?.find(({ style }) => style !== 'cancel')
  const pressedButton = isCancelled ? cancelButton : confirmButton
  pressedButton?.onPress?.(typedText ?? undefined)
}
