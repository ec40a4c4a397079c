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
const incoming: ItemLook = {
  bubble: {
    backgroundColor: 'white',
    borderWidth: 'thin',
    borderColor: 'gray300',
    borderTopRadius: 'C',
    borderBottomRightRadius: 'C',
  },
  row: { direction: 'row' },
  color: 'gray900',
}

const LOOKS: Record<MessageType, ItemLook> = {
  user: {
    bubble: { backgroundColor: 'blue900', borderTopRadius: 'C', borderBottomLeftRadius: 'C' },
    row: { direction: 'row-reverse' },
    color: 'white',
  },
  chatbot: incoming,
  coach: incoming,
}

/** How the messages of a type look. Unknown types look like those of a coach. */
export const getPropsForItemType = (type: MessageType) => LOOKS[type] ?? LOOKS.coach
