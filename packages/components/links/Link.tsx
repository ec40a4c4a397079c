/*
 * Shows a text that acts as a link. `PressTarget` reports whether it is hovered or pressed, which
 * picks the colour, and `onPress` decides where the link leads.
 */
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type StyleProp, type TextStyle } from 'react-native'
import { useTheme } from '../styled'
import { Base } from '../text/textFamily'

interface Props {
  /** Stands before the children. */
  message?: MessageDescriptor
  onPress?: () => void
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

/**
 * `style` comes after the colour, so a colour in it replaces both theme colours and the link no
 * longer changes on hover.
 */
export const Link = ({ message, onPress, style, children }: Props) => {
  const { textLinkColor, textLinkHoverColor } = useTheme()
  return (
    <PressTarget accessibilityRole="link" hitSlop={12} onPress={onPress}>
      {({ hovered, pressed }) => (
        <Base
          message={message}
          style={[{ color: hovered || pressed ? textLinkHoverColor : textLinkColor }, style]}
        >
          {children}
        </Base>
      )}
    </PressTarget>
  )
}
