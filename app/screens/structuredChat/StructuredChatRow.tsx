import { captureException } from '@zelto/platform/crashReporter'
import { openLink, withoutSecrets } from '@zelto/platform/links'
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import {
  type BubbleVariant,
  getChatBubbleStyle,
  getChatBubbleTextStyle,
  getLinkStyle,
  getMessageItemStyle,
  getMessageRowStyle,
  type MessageSource,
} from '../../components/chat/chatStyles'
import { splitAtLink } from './splitAtLink'

// Avatars leave room for the time below a bubble, which doesn't show here.
const styles = StyleSheet.create({ avatar: { marginBottom: -Sizes.CHAT_MSG_DATE_HEIGHT } })

const openOutside = (address: string) =>
  void openLink(address).catch(error => captureException(error, { extra: { uri: withoutSecrets(address) } }))

interface Props {
  avatar?: ReactNode
  messageSource: MessageSource
  /** Of a quick reply that isn't chosen yet. */
  intent?: BubbleVariant
  /** A text, or what stands in its place. */
  children: ReactNode
}

const BubbleText = ({ messageSource, intent, text }: Omit<Props, 'children'> & { text: string }) => {
  const { before, label, address, after } = splitAtLink(text)
  const style = getChatBubbleTextStyle(messageSource, intent)
  return (
    <AppText selectable style={style}>
      {before}
      {!!label && (
        <AppText selectable onPress={() => openOutside(address)} style={[style, getLinkStyle(messageSource)]}>
          {label}
        </AppText>
      )}
      {after}
    </AppText>
  )
}

/** A speech bubble. */
export const StructuredChatRow = ({ avatar, children, ...bubble }: Props) =>
  !!children && (
    <View style={getMessageRowStyle(bubble.messageSource)}>
      {avatar && <View style={styles.avatar}>{avatar}</View>}
      <View style={getMessageItemStyle(bubble.messageSource)}>
        <View style={getChatBubbleStyle(bubble.messageSource, bubble.intent)}>
          {typeof children === 'string' ? <BubbleText {...bubble} text={children} /> : children}
        </View>
      </View>
    </View>
  )
