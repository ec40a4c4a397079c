import { platformName } from '@zelto/platform/name'
import { buttons } from '@zelto/tokens/base/buttons'
import { color } from '@zelto/tokens/color'
import { SANS, WEB_SANS } from '@zelto/tokens/fonts'
import { type TextStyle } from 'react-native'

/** The kit's colours. White texts can be read on `blueBase`, and each `…700` on its `…100`. */
export const colors = {
  white: color.white,
  // That of the component library's texts, beside which the kit's stand.
  black: color.carbonGray900,
  heading: color.calciumBlue900,
  cardBorder: color.calciumBlue100,
  transparent: color.transparent,
  gray100: color.carbonGray100,
  gray300: color.carbonGray300,
  // One step darker than its name: whole texts have this colour, such as an address.
  gray500: color.carbonGray600,
  gray700: color.carbonGray700,
  gray900: color.carbonGray900,
  blue100: color.oxygenBlue100,
  blue500: color.oxygenBlue500,
  blueBase: color.oxygenBlue700,
  blue900: color.oxygenBlue900,
  purple100: color.nitrogenPurple100,
  purple500: color.nitrogenPurple500,
  purpleBase: color.nitrogenPurple700,
  orange100: color.phosphorousOrange100,
  funcBlue100: color.oxygenBlue100,
  funcBlue700: color.oxygenBlue700,
  funcGreen100: color.hydrogenGreen100,
  funcGreen700: color.hydrogenGreen700,
  funcRed100: color.ironRed100,
  funcRed700: color.ironRed700,
  funcYellow100: color.phosphorousOrange100,
  funcYellow700: color.phosphorousOrange700,
}
export type ColorToken = keyof typeof colors

/** The points of a padding, margin or gap, which the kit measures in units of this scale. */
export const spacing = (units = 1) => units * 8

/** The corners of the component library: B has those of its fields, D those of its cards, E the round ends of its buttons. */
const RADII = { A: 4, B: 6, C: 12, D: 20, E: buttons.buttonBaseBorderRadius }
export type RadiusToken = keyof typeof RADII

export const mapBorderRadiiValuesToSpacing = (token: RadiusToken) => RADII[token]

export const borderWidths = { thin: 1, thick: 2 }
export type BorderWidthToken = keyof typeof borderWidths

const family = platformName === 'web' ? WEB_SANS : SANS

const scale = (fontSize: number, lineHeight: number) => ({ fontSize, lineHeight })

export const fonts = {
  family: { standard: family, decorative: family },
  weight: { light: '300', regular: '400', bold: '600' } satisfies Record<string, TextStyle['fontWeight']>,
  scales: {
    caption: scale(14, 18),
    bodySmall: scale(14, 20),
    bodyMedium: scale(16, 24),
    bodyLarge: scale(18, 28),
    h3: scale(20, 28),
    h2: scale(24, 32),
    h1: scale(32, 40),
    display1: scale(40, 48),
    inputSmall: scale(16, 20),
    inputLarge: scale(18, 24),
  },
}
export type FamilyToken = keyof typeof fonts.family
export type WeightToken = keyof typeof fonts.weight
export type TypeScale = keyof typeof fonts.scales
