/*
 * Renders the start of a conversation as two parts: a line with the date, then a chat row with the
 * topic. The time comes from `started_on` of the conversation's flow, and is parsed and then
 * formatted in the language of the texts.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Separator } from '@zelto/theme/Separator'
import { Space } from '@zelto/theme/space'
import { SHORT_DATE_TIME } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { textLanguage } from '@zelto/utils/messages'
import { parseTime } from '@zelto/utils/parseTime'
import { type StructuredChatConversation } from '@zelto/wire/structuredChat'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { flowNameOf } from '../../store/slices/structuredChat'
import { StructuredChatRow } from './StructuredChatRow'

/**
 * Both separators have `flex: 1`, so they share equally what width the date leaves, and the date
 * stays in the middle however long it is.
 */
const styles = StyleSheet.create({
  startTime: { flexDirection: 'row', alignItems: 'center', gap: Space[4], marginTop: Space[6] },
  line: { flex: 1 },
  date: { fontSize: FontSize[3], color: Colors.carbonGray700 },
})

/** Says when a conversation with the bot has begun, and shows its topic as if the person had written it. */
export const ConversationHeading = ({ conversation }: { conversation: StructuredChatConversation }) => {
  // Passed on explicitly, so that the date is in the same language as the texts around it.
  const language = textLanguage(useIntl())
  return (
    <>
      <View style={styles.startTime}>
        <Separator style={styles.line} />
        <AppText style={styles.date}>
          {formatDate(parseTime(conversation.user_flow.started_on), SHORT_DATE_TIME, language)}
        </AppText>
        <Separator style={styles.line} />
      </View>
      <StructuredChatRow messageSource="User">{flowNameOf(conversation)}</StructuredChatRow>
    </>
  )
}
