import { type ColorToken } from '@zelto/ui-kit/core/tokens'
import { type FlexLook } from '@zelto/ui-kit/core/viewStyle'
import { type ConversationMessage } from './ConversationMessage'

interface ItemLook {
  bubble: FlexLook
  row: FlexLook
  /** The colour of the text. */
  color: ColorToken
}

type MessageType = ConversationMessage['type']

/** The bubbles of others have a square corner at the lower left, next to the writer's picture. */
const incomingBubble: FlexLook = { borderTopRadius: 'C', borderBottomRightRadius: 'C' }

const LOOKS: Record<MessageType, ItemLook> = {
  user: {
    bubble: { backgroundColor: 'blue900', borderTopRadius: 'C', borderBottomLeftRadius: 'C' },
    row: { direction: 'row-reverse' },
    color: 'white',
  },
  chatbot: {
    bubble: { backgroundColor: 'white', borderWidth: 'thin', borderColor: 'gray300', ...incomingBubble },
    row: { direction: 'row' },
    color: 'gray900',
  },
  coach: {
    bubble: { backgroundColor: 'gray300', ...incomingBubble },
    row: { direction: 'row' },
    color: 'gray900',
  },
}

/** How the messages of a type look. Unknown types look like those of a coach. */
export const getPropsForItemType = (type: MessageType) => LOOKS[type] ?? LOOKS.coach
