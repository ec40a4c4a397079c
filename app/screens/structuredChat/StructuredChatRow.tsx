import { captureException } from '@zelto/platform/crashReporter'
import { openLink } from '@zelto/platform/links'
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import {
  type BubbleVariant,
  getChatBubbleStyle,
  getChatBubbleTextStyle,
  getLinkStyle,
  getMessageItemStyle,
  getMessageRowStyle,
  type MessageSource,
} from '../../components/chat/chatStyles'

// Avatars leave room for the time below a bubble, which doesn't show here.
const styles = StyleSheet.create({ avatar: { marginBottom: -Sizes.CHAT_MSG_DATE_HEIGHT } })

/** A link as "[label](address)". The address may hold brackets of its own. */
const LINK = /\[([^[\]]*)\]\(((?:[^()\n]|\([^()\n]*\))*)\)/

const openOutside = (uri: string) =>
  void openLink(uri).catch(error => captureException(error, { extra: { uri } }))

/** Only the first link of a text is one. */
const withLink = (text: string, linkStyle: StyleProp<TextStyle>): ReactNode => {
  const [link, label, address = ''] = LINK.exec(text) ?? []
  if (!link) return text
  const start = text.indexOf(link)
  return (
    <>
      {text.slice(0, start)}
      <AppText selectable style={linkStyle} onPress={() => openOutside(address)}>
        {label}
      </AppText>
      {text.slice(start + link.length)}
    </>
  )
}

interface Props {
  avatar?: ReactNode
  messageSource: MessageSource
  /** Of a quick reply that isn't chosen yet. */
  intent?: BubbleVariant
  /** A text, or what stands in its place. */
  children: ReactNode
}

/** A speech bubble. */
export const StructuredChatRow = ({ avatar, messageSource, intent, children }: Props) => (
  <View style={getMessageRowStyle(messageSource)}>
    {avatar && <View style={styles.avatar}>{avatar}</View>}
    <View style={getMessageItemStyle(messageSource)}>
      <View style={getChatBubbleStyle(messageSource, intent)}>
        {typeof children === 'string' ? (
          <AppText selectable style={getChatBubbleTextStyle(messageSource, intent)}>
            {withLink(children, [getChatBubbleTextStyle(messageSource, intent), getLinkStyle(messageSource)])}
          </AppText>
        ) : (
          children
        )}
      </View>
    </View>
  </View>
)
