import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle, type ViewStyle } from 'react-native'
import { type ChoiceLook } from './ChoiceLook'

/** The theme tokens for each size. Only small radios have a border and a weight of their own: large ones have the medium ones. */
const TOKENS = {
  small: {
    diameter: 'radioInputSmallSize',
    borderWidth: 'radioInputSmallBorderWidth',
    markSize: 'radioInputSmallCircleSize',
    iconSize: 'radioInputSmallIconSize',
    fontWeight: 'radioInputSmallLabelFontWeight',
    fontSize: 'radioInputSmallLabelFontSize',
    lineHeight: 'radioInputSmallLineHeight',
  },
  medium: {
    diameter: 'radioInputSize',
    borderWidth: 'radioInputBorderWidth',
    markSize: 'radioInputCircleSize',
    iconSize: 'radioInputIconSize',
    fontWeight: 'radioInputLabelFontWeight',
    fontSize: 'radioInputLabelFontSize',
    lineHeight: 'radioInputLineHeight',
  },
  large: {
    diameter: 'radioInputLargeSize',
    borderWidth: 'radioInputBorderWidth',
    markSize: 'radioInputLargeCircleSize',
    iconSize: 'radioInputLargeIconSize',
    fontWeight: 'radioInputLabelFontWeight',
    fontSize: 'radioInputLargeLabelFontSize',
    lineHeight: 'radioInputLargeLineHeight',
  },
} as const
export type RadioSize = keyof typeof TOKENS

interface RadioState {
  isChecked: boolean
  /** Draws the whole option as a tile with a border, always with a large circle. */
  isTile: boolean
  size: RadioSize
}

/** The styles of a radio, by the tokens of the theme. Unknown sizes, from callers without type checks, are drawn as "medium". */
export const radioLook = (theme: ThemeTokens, { isChecked, isTile, size }: RadioState) => {
  const tokens = isTile ? TOKENS.large : (TOKENS[size] ?? TOKENS.medium)
  const diameter = theme[tokens.diameter]
  const plainLabel = {
    fontWeight: theme[tokens.fontWeight],
    fontSize: theme[tokens.fontSize],
    lineHeight: theme[tokens.lineHeight],
  } as TextStyle
  return {
    row: isTile ? tileStyle(theme, isChecked) : plainRowStyle(theme),
    box: {
      width: diameter,
      height: diameter,
      marginRight: isTile ? theme.radioInputButtonPadding : theme.radioInputPadding,
      borderWidth: isChecked ? theme.radioInputSelectedBorderWidth : theme[tokens.borderWidth],
      borderRadius: diameter,
      borderColor: theme.radioInputBorderColor,
      backgroundColor: theme.radioInputColor,
    },
    markSize: theme[tokens.markSize],
    label: isTile ? tileLabelStyle(theme) : plainLabel,
    iconSize: theme[tokens.iconSize],
  } satisfies ChoiceLook & { iconSize: number }
}

const tileStyle = (theme: ThemeTokens, isChecked: boolean): ViewStyle => ({
  padding: theme.radioInputButtonPadding,
  borderWidth: theme.radioInputBorderWidth,
  borderRadius: theme.radioInputButtonContainerBorderRadius,
  borderColor: isChecked ? theme.radioInputSelectedColor : theme.dividerColor,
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
