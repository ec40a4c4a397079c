import { ChatScreen } from '@zelto/chat/samples/ChatScreen'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ screen: { width: '100%', height: 640 } })

export const chatScreen: Page = {
  title: 'Chat: a conversation',
  samples: {
    ChatScreen: () => (
      <View style={styles.screen}>
        <ChatScreen now={new Date('2023-02-22T20:00:00Z')} />
      </View>
    ),
  },
}
