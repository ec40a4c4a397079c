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
