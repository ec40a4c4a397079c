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

interface Props {
  sentOn: Date
  /** Otherwise it stands at the right. */
  isToUser: boolean
  error: string | null
}

/** When a message was sent, or why it wasn't. One that is left from another day also says when it was written. */
export const MessageTimestamp = ({ sentOn, isToUser, error }: Props) => {
  const language = textLanguage(useIntl())
  useEachMinute()
  const isOfToday = isSameDay(sentOn, useToday())
  return (
    <>
      {!(error && isOfToday) && <AppText style={styles.time}>{formattedRelative(sentOn, language)}</AppText>}
      {!!error && <AppText style={[styles.error, !isToUser && styles.own]}>{error}</AppText>}
    </>
  )
}
