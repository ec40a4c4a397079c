/*
 * Shows the sample conversation of the chat package at a fixed moment, after replacing picture
 * addresses in the imported objects themselves, which other importers share.
 */
import { CARE_PLAN } from '@zelto/chat/samples/carePlan'
import { ChatScreen } from '@zelto/chat/samples/ChatScreen'
import { CHAT_MESSAGES } from '@zelto/chat/samples/messages'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

const styles = StyleSheet.create({ screen: { width: '100%', height: 640 } })

// The samples name pictures on hosts that don't exist.
CARE_PLAN.user_care_team.permanent_coach.photo_url = pictures.person.uri
for (const { author, content } of CHAT_MESSAGES) {
  // An author without a photo stays without one.
  if (author.photoUrl) author.photoUrl = pictures.person.uri
  // Mapping keeps the number of pictures in a message, including none.
  content.pictures = content.pictures.map(() => pictures.good.uri)
}

export const chatScreen: Page = {
  title: 'Chat package: a conversation',
  samples: {
    ChatScreen: () => (
      <View style={styles.screen}>
        <ChatScreen now={new Date('2023-02-22T20:00:00Z')} />
      </View>
    ),
  },
}
