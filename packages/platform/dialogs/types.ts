export interface DialogButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export interface DialogOptions {
  /** Whether the person may close the dialog without choosing a button. */
  cancelable?: boolean
  /** Called when that happens. */
  onDismiss?: () => void
}

/** The system's own dialog. Without buttons it has one that reads "OK". */
export type Alert = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: DialogOptions,
) => void
