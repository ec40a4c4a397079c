import { platformName } from '@zelto/platform/name'
import { SANS, WEB_SANS } from '@zelto/tokens/fonts'

/** Font sizes, by step. */
export const FontSize = [0, 10, 12, 14, 16, 18, 20, 24, 28, 32, 44, 48, 60, 72, 90] as const

export type FontSizeStep = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13 | 14

// Until the font has loaded, a browser without this list would show a serif font.
export const FontFamily = { default: platformName === 'web' ? WEB_SANS : SANS }

const fontFamily = FontFamily.default

/** Weights to spread into a text style. */
export const FontWeight = {
  normal: { fontFamily, fontWeight: '400' },
  medium: { fontFamily, fontWeight: '500' },
  semibold: { fontFamily, fontWeight: '600' },
} as const
