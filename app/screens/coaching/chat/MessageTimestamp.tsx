import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { useEachMinute } from '@zelto/ui-kit/hooks/useEachMinute'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { isSameDay } from '@zelto/utils/days'
import { textLanguage } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'
import { StyleSheet } from 'react-native'
import { formattedRelative } from '../../../components/chat/formattedRelative'

const styles = StyleSheet.create({
  time: { fontSize: Sizes.CHAT_MSG_DATE_TEXT_SIZE, color: Theme.dateSentText },
  error: { fontSize: Sizes.CHAT_MSG_ERROR_TEXT_SIZE, color: Colors.ironRed700 },
  own: { textAlign: 'right' },
})

/** Says how long ago a message was sent. If the phone's clock is slow, one that has just come would be from the future. */
const getTimeText = (sentOn: Date, language: string) =>
  formattedRelative(new Date(Math.min(sentOn.getTime(), Date.now())), language)

interface Props {
  sentOn: Date
  /** Whether the message is from the care team, at the left. The person's own messages and their errors are at the right. */
  isToUser: boolean
  error: string | null
}

/** Says when a message was sent, or why it wasn't. After an error, the time only shows if the message is from an earlier day. */
export const MessageTimestamp = ({ sentOn, isToUser, error }: Props) => {
  const language = textLanguage(useIntl())
  // The text says how long ago the message was sent.
  useEachMinute()
  const isOfToday = isSameDay(sentOn, useToday())
  return (
    <>
      {!(error && isOfToday) && <AppText style={styles.time}>{getTimeText(sentOn, language)}</AppText>}
      {!!error && <AppText style={[styles.error, !isToUser && styles.own]}>{error}</AppText>}
    </>
  )
}
