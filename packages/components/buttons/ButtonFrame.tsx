import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { type ButtonLook, containerStyle, fingerRoom } from './buttonLook'

export interface ButtonFrameProps
  extends ButtonLook, Pick<PressTargetProps, 'aria-expanded' | 'aria-pressed' | 'onPressIn' | 'ref'> {
  /** What a screen reader says. */
  labelMessage?: ZeltoIntlMessage
  /** The id of a text that a screen reader says after the label. */
  'aria-describedby'?: string
  /** Takes no presses. */
  disabled?: boolean
  /** Puts a spinner in place of the label. Presses still count: a caller that wants none says `disabled` too. */
  loading?: boolean
  onPress?: () => void
  onLayout?: (event: LayoutChangeEvent) => void
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

/** The touchable background that all buttons share. */
export const ButtonFrame = ({
  labelMessage,
  disabled = false,
  loading = false,
  'aria-describedby': describedBy,
  'aria-expanded': isExpanded,
  'aria-pressed': isPressed,
  onPress,
  onPressIn,
  onLayout,
  ref,
  style,
  testID,
  children,
  ...look
}: ButtonFrameProps) => {
  const frame = [containerStyle(useTheme(), look), disabled && { opacity: 0.3 }, style]
  return (
    <PressTarget
      ref={ref}
      hitSlop={fingerRoom(StyleSheet.flatten(frame))}
      accessibilityLabel={useMessageText(labelMessage) || undefined}
      aria-busy={loading}
      aria-describedby={describedBy}
      aria-expanded={isExpanded}
      aria-pressed={isPressed}
      pressedOpacity={0.7}
      disabled={disabled}
      onPress={onPress}
      onPressIn={onPressIn}
      onLayout={onLayout}
      testID={testID}
      style={frame}
    >
      {children}
    </PressTarget>
  )
}
