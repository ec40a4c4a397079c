/*
 * Shows a faded icon above two centred texts, and takes no props or state.
 */
import { AppText } from '@zelto/theme/AppText'
import { CHAT_SVGS } from '@zelto/theme/iconMaps'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'

/**
 * `flex: 1` lets the content fill the height it is given, so that it can be centred in it. For
 * this, the scroll view around it needs content that grows, as with `flexGrow: 1`.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space[3], padding: Space[6] },
  icon: { opacity: 0.5 },
})

/** Takes the place of the list while there is no conversation with the bot. */
export const NoConversations = () => (
  <View style={styles.content}>
    <View style={styles.icon}>
      <CHAT_SVGS.CommentQuestion width={120} height={120} />
    </View>
    <AppText bold color="black" alignment="center" message={messages.structuredChatEmpty} />
    <AppText size={4} color="carbonGray700" alignment="center" message={messages.structuredChatEmptyHint} />
  </View>
)
