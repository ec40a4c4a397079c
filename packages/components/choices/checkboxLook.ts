/*
 * Maps the state of a checkbox to the styles of its row, box, mark and label. The exported
 * function picks one of two sets of theme tokens, for a plain row or a bordered tile, and both
 * share one rule for the border of the box. Nothing is stored, so a new state needs a new call.
 */
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type TextStyle } from 'react-native'
import { type ChoiceLook } from './ChoiceLook'

interface CheckboxState {
  isChecked: boolean
  /** Draws the whole option as a large tile with a border. */
  isTile?: boolean
}

/** The styles of a checkbox, by the tokens of the theme. */
export const checkboxLook = (theme: ThemeTokens, { isChecked, isTile = false }: CheckboxState) =>
  isTile ? tileLook(theme, isChecked) : plainLook(theme, isChecked)

/**
 * A plain row has no border, so being checked shows only in the box. The unchecked box is white
 * whatever the theme is.
 */
const plainLook = (theme: ThemeTokens, isChecked: boolean): ChoiceLook => ({
  row: { marginRight: theme.checkboxPadding, backgroundColor: theme.checkboxBackgroundColor },
  box: {
    width: theme.checkboxSize,
    height: theme.checkboxSize,
    marginRight: theme.checkboxPadding,
    borderWidth: theme.checkboxBorderWidth,
    borderRadius: theme.checkboxBorderRadius,
    borderColor: borderColor(theme, isChecked),
    backgroundColor: isChecked ? theme.checkboxSelectedColor : 'white',
  },
  markSize: theme.checkboxCheckmarkSize,
  label: {
    fontWeight: theme.checkboxLabelFontWeight as TextStyle['fontWeight'],
    fontSize: theme.checkboxLabelFontSize,
    lineHeight: theme.checkboxLineHeight,
  },
})

/**
 * The frame of the tile follows the state too, but unchecked it has the colour of dividers, not
 * that of the box's border. Padding and the gap after the box come from one token, so they change
 * together.
 */
const tileLook = (theme: ThemeTokens, isChecked: boolean): ChoiceLook => ({
  row: {
    padding: theme.checkboxButtonPadding,
    borderWidth: theme.checkboxLargeBorderWidth,
    borderRadius: theme.checkboxButtonContainerBorderRadius,
    borderColor: isChecked ? theme.checkboxSelectedColor : theme.dividerColor,
    backgroundColor: theme.checkboxButtonBackgroundColor,
  },
  box: {
    width: theme.checkboxLargeSize,
    height: theme.checkboxLargeSize,
    marginRight: theme.checkboxButtonPadding,
    borderWidth: theme.checkboxLargeBorderWidth,
    borderRadius: theme.checkboxLargeBorderRadius,
    borderColor: borderColor(theme, isChecked),
    backgroundColor: isChecked ? theme.checkboxSelectedColor : 'white',
  },
  markSize: theme.checkboxLargeCheckmarkSize,
  label: {
    fontWeight: theme.checkboxButtonLabelFontWeight as TextStyle['fontWeight'],
    fontSize: theme.checkboxButtonLabelFontSize,
    lineHeight: theme.checkboxButtonLineHeight,
  },
})

/**
 * Used for the box in both variants. A checked box has the same colour for border and background,
 * so it looks solid.
 */
const borderColor = (theme: ThemeTokens, isChecked: boolean) =>
  isChecked ? theme.checkboxSelectedColor : theme.checkboxBorderColor
