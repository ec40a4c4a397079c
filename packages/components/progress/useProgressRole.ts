import { messages } from '@zelto/translations/messages'
import { type ViewProps } from 'react-native'
import { useMessageText } from '../text/useMessageText'

/** The props by which a view tells screen readers its progress. */
export const useProgressRole = (current: number, total: number): ViewProps => ({
  accessible: true,
  role: 'progressbar',
  'aria-label': useMessageText(messages.progress),
  'aria-valuemin': 0,
  'aria-valuemax': total,
  'aria-valuenow': current,
})
