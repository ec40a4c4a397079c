export interface DialogButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export interface DialogOptions {
  /** Whether the user may close the dialog without pressing a button. */
  cancelable?: boolean
  /** Called when the dialog is closed without a button. */
  onDismiss?: () => void
}

/** Shows a system dialog. The title may be empty. If no buttons are given, it has an "OK" button. */
export type Alert = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: DialogOptions,
) => void

export interface PromptButton extends Omit<DialogButton, 'onPress'> {
  /** Gets the text that the person has typed. */
  onPress?: (text?: string) => void
}

/** Asks for a text in a system dialog. A function is called when the person confirms. Android has no such dialog. */
export type Prompt = (
  title: string,
  message?: string,
  answer?: ((text: string) => void) | PromptButton[],
  type?: 'default' | 'plain-text' | 'secure-text' | 'login-password',
  defaultValue?: string,
  keyboardType?: string,
) => void
