import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ReactNode } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { type ButtonLook, containerStyle } from './buttonLook'
import { verticalHitSlop } from './verticalHitSlop'

export interface ButtonFrameProps
  extends ButtonLook, Pick<PressTargetProps, 'aria-expanded' | 'aria-pressed' | 'onPressIn' | 'ref'> {
  /** What screen readers call the button. */
  labelMessage?: ZeltoIntlMessage
  /** The id of a text that screen readers read after the label. */
  'aria-describedby'?: string
  /** Ignores presses, and looks faded. */
  disabled?: boolean
  /** Shows a spinner in place of the label. Presses still call `onPress`, unless the button is also `disabled`. */
  loading?: boolean
  onPress?: () => void
  onLayout?: (event: LayoutChangeEvent) => void
  style?: StyleProp<ViewStyle>
  testID?: string
  children?: ReactNode
}

/** The pressable background that `Button` and `IconButton` share. */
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
  const frameStyle = [containerStyle(useTheme(), look), disabled && { opacity: 0.3 }, style]
  return (
    <PressTarget
      ref={ref}
      hitSlop={verticalHitSlop(StyleSheet.flatten(frameStyle))}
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
      style={frameStyle}
    >
      {children}
    </PressTarget>
  )
}
