/*
 * Wraps React Native's own indicator and gives it a translated label, so that screen readers can
 * say what it means.
 */
import { messages } from '@zelto/translations/messages'
import { ActivityIndicator } from 'react-native'
import { useMessageText } from '../text/useMessageText'

interface Props {
  size?: 'small' | 'large'
  color?: string
}

/** Shows that something is being loaded. */
export const Spinner = ({ size = 'small', color = 'rgb(140, 148, 157)' }: Props) => (
  <ActivityIndicator accessibilityLabel={useMessageText(messages.loading)} size={size} color={color} />
)
