import { captureException } from '@zelto/platform/crashReporter'
import { openLink, withoutSecrets } from '@zelto/platform/links'
import { AppText } from '@zelto/theme/AppText'
import { type ReactNode } from 'react'
import { View } from 'react-native'
import {
  type BubbleIntent,
  getChatBubbleStyle,
  getChatBubbleTextStyle,
  getLinkStyle,
  getMessageItemStyle,
  getMessageRowStyle,
  type MessageSource,
} from '../../components/chat/chatStyles'
import { splitAtLink } from './splitAtLink'

const openOutsideApp = (address: string) =>
  void openLink(address).catch(error => captureException(error, { extra: { uri: withoutSecrets(address) } }))

interface Props {
  avatar?: ReactNode
  messageSource: MessageSource
  /** Other colours, such as those of a quick reply that the person can still choose. */
  intent?: BubbleIntent
  /** A text, whose first link can be pressed, or an element such as typing dots. Without either, nothing is shown. */
  children: ReactNode
}

const BubbleText = ({ messageSource, intent, text }: Omit<Props, 'children'> & { text: string }) => {
  const { before, label, address, after } = splitAtLink(text)
  const style = getChatBubbleTextStyle(messageSource, intent)
  return (
    <AppText selectable style={style}>
      {before}
      {!!label && (
        <AppText
          selectable
          onPress={() => openOutsideApp(address)}
          style={[style, getLinkStyle(messageSource)]}
        >
          {label}
        </AppText>
      )}
      {after}
    </AppText>
  )
}

/** A speech bubble in the chat with the bot, at the right for the person and at the left for the bot. */
export const StructuredChatRow = ({ avatar, children, ...bubble }: Props) =>
  !!children && (
    <View style={getMessageRowStyle(bubble.messageSource)}>
      {avatar}
      <View style={getMessageItemStyle(bubble.messageSource)}>
        <View style={getChatBubbleStyle(bubble.messageSource, bubble.intent)}>
          {typeof children === 'string' ? <BubbleText {...bubble} text={children} /> : children}
        </View>
      </View>
    </View>
  )
