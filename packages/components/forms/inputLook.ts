import { platformName } from '@zelto/platform/name'
import { designTokens, type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle, type ViewStyle } from 'react-native'
import { fontFamily } from '../text/typography'

export interface InputLook {
  variant?: 'large' | 'small' | 'minimal'
  /** A thick frame, and lines that stand further apart. */
  isThick?: boolean
  /** With `isThick`: the field grows to so many lines and then scrolls. */
  numberOfLines?: number
  editable?: boolean
  /** Draws the frame in the error colour. An error text alone doesn't. */
  hasError?: boolean
}

const borderColor = (theme: ThemeTokens, { editable = true, hasError }: InputLook, isFocused: boolean) => {
  if (platformName === 'web' && editable && isFocused) return theme.inputFocusColor
  if (hasError) return theme.inputErrorBorderColor
  return editable ? theme.inputBorderColor : theme.inputDisabledBorderColor
}

const backgroundColor = (theme: ThemeTokens, { variant, editable = true }: InputLook) => {
  if (variant === 'minimal') return designTokens.primitives.color.white
  return editable ? theme.inputBackgroundColor : theme.inputDisabledBackgroundColor
}

/** The frame around the text field, the inset text and the components beside them. */
export const frameStyle = (theme: ThemeTokens, look: InputLook, isFocused: boolean): ViewStyle => {
  const borderWidth = look.variant === 'minimal' ? 1 : theme.inputBorderWidth
  return {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    // Otherwise a long text would push what stands beside the frame off the screen.
    flexShrink: 1,
    borderStyle: 'solid',
    borderWidth: look.isThick ? theme.inputThickBorderWidth : borderWidth,
    borderRadius: look.isThick ? theme.inputThickBorderRadius : theme.inputBorderRadius,
    borderColor: borderColor(theme, look, isFocused),
    backgroundColor: backgroundColor(theme, look),
  }
}

/** The text field itself. `fontScale` is how much larger the person wants texts. */
export const fieldStyle = (theme: ThemeTokens, look: InputLook, fontScale: number): TextStyle => {
  const { variant = 'large', isThick, numberOfLines } = look
  const lineHeight = theme.inputThickLineHeight
  return {
    flex: 1,
    minWidth: 0,
    minHeight: variant === 'minimal' ? 32 : 40,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: 'transparent',
    color: theme.inputColor,
    fontFamily: fontFamily(theme, 'input'),
    fontSize: variant === 'large' ? theme.inputFontSize : theme.inputSmallFontSize,
    ...(isThick && {
      fontSize: theme.inputThickFontSize,
      lineHeight,
      maxHeight: numberOfLines && lineHeight * fontScale * numberOfLines + 15,
    }),
    // In a browser the frame shows the focus, and only this ends a text that is too long with an ellipsis.
    ...(platformName === 'web' && { outlineStyle: 'none' as 'solid', textOverflow: 'ellipsis' }),
  }
}
