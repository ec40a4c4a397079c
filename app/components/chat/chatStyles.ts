/*
 * Picks the styles of a chat message by who wrote it and, for the person's own messages, also by
 * their intent. The getters for rows, items, bubbles and texts return a shared base followed by a
 * variant. Later entries of a style array win in React Native, so the order in these arrays
 * matters: the variant has to come last to replace values of the base. Links have no base and get
 * a single style.
 */
import { Colors } from '@zelto/theme/colors'
import { Shadows } from '@zelto/theme/shadows'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'

/** Who has written a message. It decides on which side the message stands, and how it looks. */
export type MessageSource = 'Coach' | 'Chatbot' | 'User'
/** A quick reply that the person hasn't chosen yet, or a message that still has to arrive. */
export type BubbleIntent = 'StructuredChatResponse' | 'Sending'

const left: ViewStyle = { alignItems: 'flex-start' }
const right: ViewStyle = { alignItems: 'flex-end' }

const rows = StyleSheet.create({
  base: { flexDirection: 'row', alignItems: 'flex-end', marginTop: Sizes.GUTTER_SIZE },
  Coach: { justifyContent: 'flex-start' },
  Chatbot: { justifyContent: 'flex-start' },
  User: { justifyContent: 'flex-end' },
})

/**
 * The maximum width is a fraction turned into a percentage: 0.8 would give `80%`. Shrinking lets a
 * long text wrap instead of pushing its neighbour out of the row.
 */
const items = StyleSheet.create({
  base: {
    flexDirection: 'column',
    flexShrink: 1,
    maxWidth: `${Sizes.CHAT_BUBBLE_MAX_WIDTH_PERCENTAGE * 100}%`,
  },
  Coach: left,
  Chatbot: left,
  User: right,
})

/**
 * Taken off the padding in `raised`, because a border adds to the space around the text: a padding
 * of 12 would become 11, plus 1 of border.
 */
const BORDER = 1

/** The bubbles of the care team and the assistant. With their border, they are as large as those of the person. */
const raised: ViewStyle = {
  backgroundColor: Theme.chatBubbleBgColorCoach,
  paddingHorizontal: Sizes.CHAT_BUBBLE_PADDING_X - BORDER,
  paddingVertical: Sizes.CHAT_BUBBLE_PADDING_Y - BORDER,
  borderWidth: BORDER,
  borderColor: Theme.chatBubbleBorderColor,
  boxShadow: Shadows.chatBubble,
}

const bubbles = StyleSheet.create({
  base: {
    maxWidth: '100%',
    minWidth: Sizes.CHAT_BUBBLE_MIN_WIDTH,
    borderRadius: Sizes.CHAT_BUBBLE_RADIUS,
    paddingHorizontal: Sizes.CHAT_BUBBLE_PADDING_X,
    paddingVertical: Sizes.CHAT_BUBBLE_PADDING_Y,
  },
  Coach: raised,
  Chatbot: raised,
  User: { backgroundColor: Theme.chatBubbleBgColorPatient },
  UserStructuredChatResponse: {
    backgroundColor: Theme.chatBubbleBgColorPatientResponse,
    borderWidth: 1,
    borderColor: Theme.chatBubbleBorderColorPatientResponse,
  },
  UserSending: { backgroundColor: Colors.oxygenBlue300 },
})

const texts = StyleSheet.create({
  base: { fontSize: Sizes.CHAT_BUBBLE_TEXT_SIZE },
  Coach: { color: Theme.chatBubbleTextCoach },
  Chatbot: { color: Theme.chatBubbleTextChatbot },
  User: { color: Theme.chatBubbleTextUser },
  UserStructuredChatResponse: { color: Theme.chatBubbleTextUserResponse },
  UserSending: { color: Colors.oxygenBlue900 },
})

/**
 * The person's links set no colour, so inside another text they keep the colour of that text.
 */
const links = StyleSheet.create({
  Coach: { color: Theme.linkColor, textDecorationLine: 'underline' },
  Chatbot: { color: Theme.linkColor, textDecorationLine: 'underline' },
  User: { textDecorationLine: 'underline' },
})

/**
 * The intent counts only for the person's own messages: `User` with `Sending` gives `UserSending`,
 * but `Coach` with `Sending` stays `Coach`. `as const` keeps the literal names, so the type
 * checker can tell whether `bubbles` and `texts` have an entry for each.
 */
const nameOf = (source: MessageSource, intent?: BubbleIntent) =>
  source === 'User' && intent ? (`User${intent}` as const) : source

export const getMessageRowStyle = (source: MessageSource): ViewStyle[] => [rows.base, rows[source]]
export const getMessageItemStyle = (source: MessageSource): ViewStyle[] => [items.base, items[source]]
export const getLinkStyle = (source: MessageSource): TextStyle => links[source]
export const getChatBubbleStyle = (source: MessageSource, intent?: BubbleIntent): ViewStyle[] => [
  bubbles.base,
  bubbles[nameOf(source, intent)],
]
export const getChatBubbleTextStyle = (source: MessageSource, intent?: BubbleIntent): TextStyle[] => [
  texts.base,
  texts[nameOf(source, intent)],
]
