/*
 * Copies the colour tokens and adds `success` as a second name for `chlorineGreen700`.
 */
import { color } from '@zelto/tokens/color'

export const Colors = { ...color, success: color.chlorineGreen700 }

export type ColorName = keyof typeof Colors
