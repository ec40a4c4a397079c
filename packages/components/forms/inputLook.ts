import { platformName } from '@zelto/platform/name'
import { fieldOutline } from '@zelto/theme/fieldOutline'
import { designTokens, type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle, type ViewStyle } from 'react-native'
import { fontFamily } from '../text/typography'

export interface InputLook {
  /** "minimal" has a white background and less height. Only "large", the default, has large text. */
  variant?: 'large' | 'small' | 'minimal'
  /** Gives the field rounder corners and larger lines, whatever the variant is. */
  isThick?: boolean
  /** Only with `isThick`: a field with more lines than this scrolls. */
  numberOfLines?: number
  editable?: boolean
  /** Draws the frame in the error colour, which an error text alone doesn't do. */
  hasError?: boolean
}

const doubleLine = (color: string) => ({ borderColor: color, ...fieldOutline(color) })

const borderLine = (theme: ThemeTokens, { editable = true, hasError }: InputLook, isFocused: boolean) => {
  if (platformName === 'web' && editable && isFocused) return doubleLine(theme.inputFocusColor)
  if (hasError) return doubleLine(theme.inputErrorBorderColor)
  return { borderColor: editable ? theme.inputBorderColor : theme.inputDisabledBorderColor }
}

const backgroundColor = (theme: ThemeTokens, { variant, editable = true }: InputLook) => {
  if (variant === 'minimal') return designTokens.primitives.color.white
  return editable ? theme.inputBackgroundColor : theme.inputDisabledBackgroundColor
}

/** The style of the frame around the text field and what is shown beside the text. */
export const frameStyle = (theme: ThemeTokens, look: InputLook, isFocused: boolean): ViewStyle => ({
  flexDirection: 'row',
  alignItems: 'center',
  flexGrow: 1,
  // Without it, a long text would push the components beside the frame off the screen.
  flexShrink: 1,
  borderStyle: 'solid',
  borderWidth: look.isThick ? theme.inputThickBorderWidth : theme.inputBorderWidth,
  borderRadius: look.isThick ? theme.inputThickBorderRadius : theme.inputBorderRadius,
  ...borderLine(theme, look, isFocused),
  backgroundColor: backgroundColor(theme, look),
})

/** About the padding of the field above and below the lines. It doesn't grow with the phone's font size, as the lines do. */
const THICK_VERTICAL_SPACE = 15

const lineStyle = (
  theme: ThemeTokens,
  { variant = 'large', isThick, numberOfLines }: InputLook,
  fontScale: number,
): TextStyle => {
  if (!isThick) return { fontSize: variant === 'large' ? theme.inputFontSize : theme.inputSmallFontSize }
  const lineHeight = theme.inputThickLineHeight
  const maxHeight = numberOfLines && numberOfLines * lineHeight * fontScale + THICK_VERTICAL_SPACE
  return { fontSize: theme.inputThickFontSize, lineHeight, maxHeight }
}

/** The style of the text field itself. `fontScale` is the person's font size, as a multiple of the normal one. */
export const fieldStyle = (theme: ThemeTokens, look: InputLook, fontScale: number): TextStyle => ({
  flex: 1,
  minWidth: 0,
  minHeight: look.variant === 'minimal' ? 32 : 40,
  paddingVertical: 8,
  paddingHorizontal: 12,
  backgroundColor: 'transparent',
  color: theme.inputColor,
  fontFamily: fontFamily(theme, 'input'),
  ...lineStyle(theme, look, fontScale),
  ...(platformName === 'web' && {
    // The frame already shows that the field has the focus.
    outlineStyle: 'none' as 'solid',
    textOverflow: 'ellipsis',
  }),
})
