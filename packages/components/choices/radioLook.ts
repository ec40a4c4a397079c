import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle, type ViewStyle } from 'react-native'
import { type ChoiceLook } from './ChoiceLook'

/** The part of the theme tokens' names for each size, as in `radioInputSmallCircleSize` and `radioInputCircleSize`. */
const SIZE_TOKENS = { small: 'Small', medium: '', large: 'Large' } as const
export type RadioSize = keyof typeof SIZE_TOKENS

interface RadioState {
  isChecked: boolean
  /** Draws the whole option as a tile with a border, always with a large circle. */
  isTile: boolean
  size: RadioSize
}

/** The styles of a radio, by the tokens of the theme. Unknown sizes, from callers without type checks, are drawn as "medium". */
export const radioLook = (theme: ThemeTokens, { isChecked, isTile, size }: RadioState) => {
  const sizeToken = isTile ? 'Large' : (SIZE_TOKENS[size] ?? SIZE_TOKENS.medium)
  const diameter = theme[`radioInput${sizeToken}Size`]
  // Only small radios have a border of their own. Large ones have that of the medium size.
  const borderWidth = sizeToken === 'Small' ? theme.radioInputSmallBorderWidth : theme.radioInputBorderWidth
  return {
    row: isTile ? tileStyle(theme, isChecked) : plainRowStyle(theme),
    box: {
      width: diameter,
      height: diameter,
      marginRight: isTile ? theme.radioInputButtonPadding : theme.radioInputPadding,
      borderWidth: isChecked ? theme.radioInputSelectedBorderWidth : borderWidth,
      borderRadius: diameter,
      borderColor: theme.radioInputBorderColor,
      backgroundColor: theme.radioInputColor,
    },
    markSize: theme[`radioInput${sizeToken}CircleSize`],
    label: isTile ? tileLabelStyle(theme) : plainLabelStyle(theme, sizeToken),
    iconSize: theme[`radioInput${sizeToken}IconSize`],
  } satisfies ChoiceLook & { iconSize: number }
}

const tileStyle = (theme: ThemeTokens, isChecked: boolean): ViewStyle => ({
  padding: theme.radioInputButtonPadding,
  borderWidth: theme.radioInputBorderWidth,
  borderRadius: theme.radioInputButtonContainerBorderRadius,
  borderColor: isChecked ? theme.radioInputSelectedColor : theme.radioInputBorderColor,
  backgroundColor: theme.radioInputButtonBackgroundColor,
})

const plainRowStyle = (theme: ThemeTokens): ViewStyle => ({
  marginRight: theme.radioInputPadding,
  backgroundColor: theme.radioInputBackgroundColor,
})

const tileLabelStyle = (theme: ThemeTokens) =>
  ({
    fontWeight: theme.radioInputButtonLabelFontWeight,
    fontSize: theme.radioInputButtonLabelFontSize,
    lineHeight: theme.radioInputButtonLineHeight,
  }) as TextStyle

const plainLabelStyle = (theme: ThemeTokens, sizeToken: (typeof SIZE_TOKENS)[RadioSize]) =>
  ({
    fontWeight:
      sizeToken === 'Small' ? theme.radioInputSmallLabelFontWeight : theme.radioInputLabelFontWeight,
    fontSize: theme[`radioInput${sizeToken}LabelFontSize`],
    lineHeight: theme[`radioInput${sizeToken}LineHeight`],
  }) as TextStyle
