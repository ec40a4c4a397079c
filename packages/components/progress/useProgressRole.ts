import { messages } from '@zelto/translations/messages'
import { type ViewProps } from 'react-native'
import { useMessageText } from '../text/useMessageText'

/** Tells screen readers how far something has come. */
export const useProgressRole = (current: number, total: number): ViewProps => ({
  accessible: true,
  role: 'progressbar',
  'aria-label': useMessageText(messages.progress),
  'aria-valuemin': 0,
  'aria-valuemax': total,
  'aria-valuenow': current,
})
