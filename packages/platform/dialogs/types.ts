export interface DialogButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export interface DialogOptions {
  /** Whether people may close the dialog without pressing a button: on Android and in browsers. iOS never lets them. */
  cancelable?: boolean
  /** Called when the person closes the dialog without pressing a button. */
  onDismiss?: () => void
}

/** Shows a dialog. The title may be empty. If no buttons are given, there is one that reads "OK". */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: DialogOptions,
) => void

export interface PromptButton extends Omit<DialogButton, 'onPress'> {
  /** Gets the typed text, or undefined if the person has cancelled in a browser. */
  onPress?: (text?: string) => void
}

/**
 * Asks for a text in a dialog. If `answer` is a function, it gets the text once the person confirms. There is no type for
 * passwords, because browsers would show them as they are typed.
 */
export type ShowPrompt = (
  title: string,
  message?: string,
  answer?: ((text: string) => void) | PromptButton[],
  type?: 'default' | 'plain-text',
  defaultValue?: string,
  keyboardType?: string,
) => void
