/*
 * Gathers the theme's tables and one padding constant in a single object, so that colours, fonts,
 * sizes and spaces can be reached through one import.
 */
import { Animation } from './animation'
import { Colors } from './colors'
import { FontFamily, FontSize, FontWeight } from './fonts'
import { Gradients } from './gradients'
import { Palette } from './palette'
import { MIN_FULLSCREEN_OVERLAY_TOP_PADDING, Sizes } from './sizes'
import { Space } from './space'
import { Theme } from './theme'

export const appTheme = {
  Animation,
  Colors,
  FontFamily,
  FontSize,
  FontWeight,
  Gradients,
  MIN_FULLSCREEN_OVERLAY_TOP_PADDING,
  Palette,
  Sizes,
  Space,
  Theme,
}
