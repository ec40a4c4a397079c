import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type TextStyle, type ViewStyle } from 'react-native'

const INTENTS = {
  primary: 'Primary',
  secondary: 'Secondary',
  tertiary: 'Tertiary',
  none: 'None',
  success: 'Success',
  warning: 'Warning',
  danger: 'Danger',
} as const
const SIZES = { large: 'Large', medium: 'Medium', small: 'Small' } as const
const ALIGNMENTS = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

/** The least height of what a button holds. */
export const CONTENT_HEIGHT = 20

export interface ButtonLook {
  /** The family of colours. */
  intent?: keyof typeof INTENTS
  /** How the colour is put on. */
  appearance?: 'solid' | 'outline' | 'minimal' | 'link'
  size?: keyof typeof SIZES
  /** "wide" fills the parent, "narrow" pads less, a number is the width itself. */
  width?: 'none' | 'wide' | 'narrow' | number
  alignLabel?: keyof typeof ALIGNMENTS
}

/** The colour of a button's label, and of the spinner in its place. */
export const labelColor = (theme: ThemeTokens, { intent = 'primary', appearance = 'solid' }: ButtonLook) => {
  const name = INTENTS[intent] ?? INTENTS.primary
  return ['outline', 'minimal', 'link'].includes(appearance)
    ? theme[`button${name}BackgroundColor`]
    : theme[`button${name}TextColor`]
}

export const containerStyle = (theme: ThemeTokens, look: ButtonLook): ViewStyle => {
  const { intent = 'primary', appearance = 'solid', size = 'medium', width, alignLabel = 'center' } = look
  const color = theme[`button${INTENTS[intent] ?? INTENTS.primary}BackgroundColor`]
  const step = SIZES[size] ?? SIZES.medium
  const isLink = appearance === 'link'
  const padding = theme[`button${step}${width === 'narrow' ? 'NarrowPadding' : 'Padding'}Horizontal`]
  return {
    justifyContent: 'center',
    alignItems: ALIGNMENTS[alignLabel] ?? ALIGNMENTS.center,
    backgroundColor: appearance === 'solid' ? color : 'transparent',
    borderStyle: 'solid',
    borderWidth: appearance === 'outline' ? 2 : 0,
    borderColor: color,
    borderRadius: theme.buttonBaseBorderRadius,
    minHeight: theme[isLink ? (`button${step}TextFontSize` as const) : (`button${step}MinHeight` as const)],
    paddingVertical: isLink ? 0 : 4,
    paddingHorizontal: isLink || typeof width === 'number' ? 0 : padding,
    width: width === 'wide' ? '100%' : typeof width === 'number' ? width : undefined,
    maxWidth: '100%',
    ...(intent === 'tertiary' && { textDecorationLine: theme.buttonTertiaryTextDecoration }),
  }
}

/** How far above and below itself a low button takes presses, so that a finger has a height of 44. Only on phones. */
export const fingerRoom = ({ minHeight, paddingVertical }: ViewStyle) => {
  const height = Math.max(Number(minHeight), CONTENT_HEIGHT + 2 * Number(paddingVertical))
  const room = Math.max(0, (44 - height) / 2)
  return { top: room, bottom: room }
}

export const labelStyle = (theme: ThemeTokens, look: ButtonLook): TextStyle => {
  const { appearance = 'solid', size = 'medium' } = look
  const fontSize = theme[`button${SIZES[size] ?? SIZES.medium}TextFontSize`]
  return {
    ...getFontFamilyAndWeight('Standard', theme.buttonBaseTextFontWeight),
    fontSize,
    lineHeight: fontSize,
    // With that of the container, large letters and several lines stay 8 away from a visible edge.
    paddingVertical: appearance === 'solid' || appearance === 'outline' ? 4 : 0,
    color: labelColor(theme, look),
    // A long label wraps, and leaves the icons their room.
    flexShrink: 1,
    textAlign: look.alignLabel ?? 'center',
  }
}
