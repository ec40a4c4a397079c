/*
 * Computes the styles of checkboxes and radios from the theme, in one common shape. Both functions
 * build token names from a size word, so `Large` reads `checkboxLargeSize` and an empty word reads
 * `checkboxSize`. The tokens of the theme therefore have to keep this naming pattern. Tiles use
 * the large sizes and have padding and a border, while plain options have only a margin and a
 * background.
 */
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle, type ViewStyle } from 'react-native'
import { spacedLines } from '../text/typography'

/** The parts of an option: its tile, the box or circle in it, what marks it as chosen, and its label. */
export interface ChoiceLook {
  tile: ViewStyle
  box: ViewStyle
  markSize: number
  label: TextStyle
  /**
   * Only `radioLook` sets this; the look of a checkbox leaves it undefined.
   */
  iconSize?: number
}

const square = (size: number) => ({ width: size, height: size })

/**
 * The cast is needed because the weight comes as any string, while `TextStyle` accepts only
 * certain weights.
 */
const label = (fontWeight: string, fontSize: number, lineHeight: number) =>
  ({ fontWeight, fontSize, lineHeight }) as TextStyle

/**
 * Border and fill of the box share the selected colour when checked. In a plain label
 * `spacedLines` is spread last, so whatever it sets wins over the values of `label`.
 */
export const checkboxLook = (theme: ThemeTokens, isChecked: boolean, isButton: boolean): ChoiceLook => {
  const color = isChecked ? theme.checkboxSelectedColor : theme.checkboxBorderColor
  const size = isButton ? 'Large' : ''
  const gap = isButton ? theme.checkboxButtonPadding : theme.checkboxPadding
  return {
    tile: isButton
      ? {
          padding: gap,
          borderWidth: theme.checkboxLargeBorderWidth,
          borderRadius: theme.checkboxButtonContainerBorderRadius,
          borderColor: color,
          backgroundColor: theme.checkboxButtonBackgroundColor,
        }
      : { marginRight: gap, backgroundColor: theme.checkboxBackgroundColor },
    box: {
      ...square(theme[`checkbox${size}Size`]),
      marginRight: gap,
      borderWidth: theme[`checkbox${size}BorderWidth`],
      borderRadius: theme[`checkbox${size}BorderRadius`],
      borderColor: color,
      backgroundColor: isChecked ? theme.checkboxSelectedColor : 'white',
    },
    markSize: theme[`checkbox${size}CheckmarkSize`],
    label: isButton
      ? label(
          theme.checkboxButtonLabelFontWeight,
          theme.checkboxButtonLabelFontSize,
          theme.checkboxButtonLineHeight,
        )
      : {
          ...label(theme.checkboxLabelFontWeight, theme.checkboxLabelFontSize, theme.checkboxLineHeight),
          ...spacedLines(theme.checkboxLabelFontSize, theme.checkboxLineHeight),
        },
  }
}

const RADIO_SIZES = { small: 'Small', medium: '', large: 'Large' } as const
export type RadioSize = keyof typeof RADIO_SIZES

export const radioLook = (
  theme: ThemeTokens,
  isChecked: boolean,
  isButton: boolean,
  radioSize: RadioSize,
): ChoiceLook => {
  // A tile is large whatever `radioSize` says. A size that isn't in the table, from a caller
  // without type checks, falls back to medium.
  const size = isButton ? 'Large' : (RADIO_SIZES[radioSize] ?? RADIO_SIZES.medium)
  // The large radio has the border and the weight of the medium one.
  const weight = size === 'Small' ? size : ''
  // One gap serves as the tile's padding or the plain row's margin, and also as the space after
  // the circle.
  const gap = isButton ? theme.radioInputButtonPadding : theme.radioInputPadding
  // Also used as the corner radius below. Any radius of at least half the side makes the square a
  // circle, so a diameter of 20 with a radius of 20 is round.
  const diameter = theme[`radioInput${size}Size`]
  return {
    tile: isButton
      ? {
          padding: gap,
          borderWidth: theme.radioInputBorderWidth,
          borderRadius: theme.radioInputButtonContainerBorderRadius,
          borderColor: isChecked ? theme.radioInputSelectedColor : theme.radioInputBorderColor,
          backgroundColor: theme.radioInputButtonBackgroundColor,
        }
      : { marginRight: gap, backgroundColor: theme.radioInputBackgroundColor },
    box: {
      ...square(diameter),
      marginRight: gap,
      borderWidth: isChecked ? theme.radioInputSelectedBorderWidth : theme[`radioInput${weight}BorderWidth`],
      borderRadius: diameter,
      borderColor: theme.radioInputBorderColor,
      backgroundColor: theme.radioInputColor,
    },
    markSize: theme[`radioInput${size}CircleSize`],
    label: isButton
      ? label(
          theme.radioInputButtonLabelFontWeight,
          theme.radioInputButtonLabelFontSize,
          theme.radioInputButtonLineHeight,
        )
      : label(
          theme[`radioInput${weight}LabelFontWeight`],
          theme[`radioInput${size}LabelFontSize`],
          theme[`radioInput${size}LineHeight`],
        ),
    iconSize: theme[`radioInput${size}IconSize`],
  }
}
