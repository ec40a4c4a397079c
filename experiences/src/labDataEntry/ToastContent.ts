import { type MessageDescriptor } from '@zelto/translations/message'

/** What `SaveToast` displays. */
export interface ToastContent {
  type: 'success' | 'error'
  message: MessageDescriptor
  /** Displayed below the message. Already formatted, such as "Error: 500". */
  errorDetails?: string
}
