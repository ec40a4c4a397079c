import { findAddresses } from '@zelto/chat/text/findLinks'
import { AppText } from '@zelto/theme/AppText'
import {
  type BubbleIntent,
  getChatBubbleTextStyle,
  getLinkStyle,
  type MessageSource,
} from '../../../components/chat/chatStyles'
import { navigateTo } from '../../../navigation/router'

/** Matches every text with a web address, and some others. `findAddresses` takes milliseconds, so it only gets those. */
const MAY_HAVE_ADDRESS = /\S[.:@]\S/

interface Props {
  source: MessageSource
  intent?: BubbleIntent
  text: string
  /** Whether a long press selects the text. */
  selectable: boolean
}

/** The text of a message, with its web addresses as links. */
export const MessageText = ({ source, intent, text, selectable }: Props) => {
  const style = getChatBubbleTextStyle(source, intent)
  const pieces: { text: string; url?: string }[] = MAY_HAVE_ADDRESS.test(text)
    ? findAddresses(text)
    : [{ text }]
  return (
    <AppText selectable={selectable} style={style}>
      {pieces.map((piece, index) => {
        const { url } = piece
        if (!url) return piece.text
        return (
          <AppText key={index} style={[style, getLinkStyle(source)]} onPress={() => navigateTo({ id: url })}>
            {piece.text}
          </AppText>
        )
      })}
    </AppText>
  )
}
