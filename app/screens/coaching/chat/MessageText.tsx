import { findAddresses } from '@zelto/chat/text/findLinks'
import { AppText } from '@zelto/theme/AppText'
import {
  type BubbleVariant,
  getChatBubbleTextStyle,
  getLinkStyle,
  type MessageSource,
} from '../../../components/chat/chatStyles'
import { navigateTo } from '../../../navigation/router'

/** Each address has one of these within it. To look for addresses takes some milliseconds for each text. */
const MAY_HAVE_ADDRESS = /\S[.:@]\S/

interface Props {
  source: MessageSource
  variant?: BubbleVariant
  text: string
  /** A long press can select the text. */
  selectable: boolean
}

/** The text of a message, with its web addresses as links. */
export const MessageText = ({ source, variant, text, selectable }: Props) => {
  const style = getChatBubbleTextStyle(source, variant)
  return (
    <AppText selectable={selectable} style={style}>
      {(MAY_HAVE_ADDRESS.test(text) ? findAddresses(text) : [{ text }]).map((piece, index) => {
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
