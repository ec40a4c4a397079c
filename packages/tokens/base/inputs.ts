/*
 * Holds the look of text inputs, dropdowns, multiselects and file pickers in one flat object. Most
 * values are literals or colour tokens. The font families of inputs are computed by
 * `fontFamilies('input')` and spread in among them when the module loads.
 */
import { color } from '../color'
import { SANS } from '../fonts'
import { fontFamilies } from '../fontTokens'

/**
 * The position of the spread matters: a key written above it would be replaced by one of the same
 * name from `fontFamilies`, while a key below it would win. The "thick" variant has the same
 * border width as the normal one, 1, and differs by its radius of 12 instead of 6. A multiselect's
 * border grows from 1 to 2 with the focus, which moves its content by 1 unless the padding makes
 * up for it. Several kinds of field repeat `carbonGray600` as their border colour, so a new border
 * colour has to be set for each kind.
 */
export const inputs = {
  inputInsetTextFontFamily: SANS,
  inputInsetTextFontSize: 14,
  inputInsetTextFontWeight: '300',
  inputInsetTextLineHeight: 18,
  inputInsetTextColor: color.carbonGray700,
  inputInlineDescriptionFontFamily: SANS,
  inputInlineDescriptionFontSize: 14,
  inputInlineDescriptionFontWeight: '300',
  inputInlineDescriptionLineHeight: 18,
  inputInlineDescriptionColor: color.carbonGray700,
  inputBorderWidth: 1,
  inputThickBorderWidth: 1,
  inputBorderRadius: 6,
  inputThickBorderRadius: 12,
  inputBorderColor: color.carbonGray600,
  inputDisabledBorderColor: color.carbonGray200,
  inputErrorBorderColor: color.ironRed700,
  inputFocusColor: color.oxygenBlue700,
  inputBackgroundColor: color.white,
  inputDisabledBackgroundColor: color.carbonGray100,
  inputColor: color.black,
  ...fontFamilies('input'),
  inputFontSize: 20,
  inputSmallFontSize: 18,
  inputThickFontSize: 20,
  inputThickLineHeight: 24,

  errorTextTopMargin: 10,

  formElementLabelSpacing: 10,

  growingTextboxFontSize: 14,
  growingTextboxBorderStyle: 'solid',
  growingTextboxBorderWidth: 1,
  growingTextboxBorderColor: color.carbonGray600,
  growingTextboxBackgroundColor: color.white,

  characterCountTextColor: color.carbonGray600,
  characterCountWarningTextColor: color.ironRed700,
  characterCountFontSize: 12,

  dropdownOptionPadding: 10,
  dropdownCreatableColor: color.oxygenBlue700,
  dropdownCreatableSelectedColor: color.white,
  dropdownCreatableDividerColor: color.carbonGray300,

  searchInputBackgroundColor: color.white,
  searchInputCloseBackgroundColor: color.carbonGray100,
  searchInputCloseColor: color.carbonGray700,

  optionsPaneBackgroundColor: color.white,

  autocompletePadding: 12,
  autocompleteFontWeight: '400',

  multiselectMainBorderStyle: 'solid',
  multiselectMainBorderWidth: 1,
  multiselectFocusedMainBorderWidth: 2,
  multiselectMainBorderColor: color.carbonGray600,
  multiselectMainBorderRadius: 6,
  multiselectBodyFontSize: 14,
  multiselectBodyFontWeight: '300',
  multiselectBodyTextColor: color.carbonGray900,
  multiselectBodyBackgroundColor: color.white,
  multiselectPlaceholderColor: color.carbonGray700,
  multiselectPlaceholderFontWeight: '400',
  multiselectItemSelectedBackgroundColor: color.oxygenBlue900,
  multiselectItemSelectedTextColor: color.white,
  multiselectItemSelectedBorderRadius: 4,
  multiselectRemoveButtonBorderColor: color.white,
  multiselectRemoveButtonBorderRadius: 7.5,
  multiselectItemListBorderColor: color.carbonGray300,
  multiselectItemListBorderRadius: 4,
  multiselectItemListBoxShadowColor: color.carbonGray200,
  multiselectItemListSingleItemBorderWidth: 1,

  filePickerTextColor: color.oxygenBlue700,
  filePickerTextFontWeight: '600',
}
