// The styles of buttons, by the properties that callers set and the tokens of the theme.

import { Shadows } from '@zelto/theme/shadows'
import { Sizes } from '@zelto/theme/sizes'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type TextStyle, type ViewStyle } from 'react-native'

/** Each intent, with its part of the names of theme tokens, as in `buttonPrimaryTextColor`. */
const INTENTS = {
  primary: 'Primary',
  secondary: 'Secondary',
  tertiary: 'Tertiary',
  pale: 'Pale',
  none: 'None',
  success: 'Success',
  warning: 'Warning',
  danger: 'Danger',
} as const
/** Each size, with its part of the names of theme tokens, as in `buttonLargeMinHeight`. */
const SIZES = { large: 'Large', medium: 'Medium', small: 'Small' } as const
const ALIGNMENTS = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

export interface ButtonLook {
  /** The family of colours. */
  intent?: keyof typeof INTENTS
  /** "solid" fills the background, "outline" draws a border, "minimal" and "link" have only a coloured label. */
  appearance?: 'solid' | 'outline' | 'minimal' | 'link'
  size?: keyof typeof SIZES
  /**
   * "none", the default, sets no width: the button is as wide as its label needs. So is a "narrow" one, but with less padding. A
   * "wide" button fills its parent.
   */
  width?: 'none' | 'wide' | 'narrow' | number
  alignLabel?: keyof typeof ALIGNMENTS
}

// Websites without type checks may pass unknown values. Those get the default look.
const intentToken = (intent: ButtonLook['intent'] = 'primary') => INTENTS[intent] ?? INTENTS.primary
const sizeToken = (size: ButtonLook['size'] = 'medium') => SIZES[size] ?? SIZES.medium

/** The least height of what a button contains. */
export const CONTENT_HEIGHT = 20

/** The padding of a button above and below its content, and that of a label in a button with a visible edge. */
const VERTICAL_PADDING = 4

/** The style of a button's background. */
export const containerStyle = (theme: ThemeTokens, look: ButtonLook): ViewStyle => {
  const { intent, appearance = 'solid', alignLabel = 'center' } = look
  const size = sizeToken(look.size)
  const color = theme[`button${intentToken(intent)}BackgroundColor`]
  const isLink = appearance === 'link'
  const isPale = intent === 'tertiary' || intent === 'pale' || intent === 'none'
  return {
    justifyContent: 'center',
    alignItems: ALIGNMENTS[alignLabel] ?? ALIGNMENTS.center,
    backgroundColor: appearance === 'solid' ? color : 'transparent',
    boxShadow: appearance === 'solid' && !isPale ? Shadows.button(color) : undefined,
    borderStyle: 'solid',
    borderWidth: appearance === 'outline' ? 2 : 0,
    borderColor: color,
    borderRadius: theme.buttonBaseBorderRadius,
    minHeight: isLink ? theme[`button${size}TextFontSize`] : leastHeight(theme, size),
    paddingVertical: isLink ? 0 : VERTICAL_PADDING,
    paddingHorizontal: isLink ? 0 : horizontalPadding(theme, look),
    width: fixedWidth(look.width),
    maxWidth: '100%',
    // Browsers draw this line under the label, too. Phones ignore it.
    ...(intent === 'tertiary' && { textDecorationLine: theme.buttonTertiaryTextDecoration }),
  }
}

/** On the narrowest phones no button is higher than the app's own. */
const leastHeight = (theme: ThemeTokens, size: ReturnType<typeof sizeToken>) =>
  size === 'Medium'
    ? Math.min(theme.buttonMediumMinHeight, Sizes.BTN_HEIGHT)
    : theme[`button${size}MinHeight`]

const horizontalPadding = (theme: ThemeTokens, { size, width }: ButtonLook) => {
  if (typeof width === 'number') return 0
  return theme[`button${sizeToken(size)}${width === 'narrow' ? 'Narrow' : ''}PaddingHorizontal`]
}

const fixedWidth = (width: ButtonLook['width']) => {
  if (width === 'wide') return '100%'
  return typeof width === 'number' ? width : undefined
}

/** The colour of a button's label, and of the spinner that replaces it. */
export const labelColor = (theme: ThemeTokens, { intent, appearance = 'solid' }: ButtonLook) => {
  const isFilled = !['outline', 'minimal', 'link'].includes(appearance)
  // The background colours of these two are too pale for a text.
  return isFilled || intent === 'none' || intent === 'pale'
    ? theme[`button${intentToken(intent)}TextColor`]
    : theme[`button${intentToken(intent)}BackgroundColor`]
}

/** The style of a button's label. */
export const labelStyle = (theme: ThemeTokens, look: ButtonLook): TextStyle => {
  const { appearance = 'solid' } = look
  const hasVisibleEdge = appearance === 'solid' || appearance === 'outline'
  const fontSize = theme[`button${sizeToken(look.size)}TextFontSize`]
  return {
    ...getFontFamilyAndWeight('Standard', theme.buttonBaseTextFontWeight),
    fontSize,
    lineHeight: fontSize,
    // Together with the padding of the container, a label of several lines stays 8 away from the edge.
    paddingVertical: hasVisibleEdge ? VERTICAL_PADDING : 0,
    color: labelColor(theme, look),
    // A long label wraps, so that the icons keep their size.
    flexShrink: 1,
    textAlign: look.alignLabel ?? 'center',
  }
}
