import { type MessageDescriptor } from '@zelto/translations/message'

export interface ToastContent {
  type: 'success' | 'error'
  message: MessageDescriptor
  errorDetails?: string
}
