import { platformName } from '@zelto/platform/name'
import { SANS, WEB_SANS } from '@zelto/tokens/fonts'

/** The app's font sizes. Components refer to them by their index, the step. */
export const FontSize = [0, 10, 12, 14, 16, 18, 20, 24, 28, 32, 44, 48, 60, 72, 90] as const

export type FontSizeStep = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14

// In browsers, the name is followed by a list of fallback fonts, for the time until the app's own has loaded.
export const FontFamily = { default: platformName === 'web' ? WEB_SANS : SANS }

const fontFamily = FontFamily.default

/** The app's font in each weight, to be spread into the style of a text. */
export const FontWeight = {
  normal: { fontFamily, fontWeight: '400' },
  medium: { fontFamily, fontWeight: '500' },
  semibold: { fontFamily, fontWeight: '600' },
} as const
