/*
 * Holds the colours, borders and text sizes of menus, popovers, tooltips and tabs, as plain values
 * without any logic.
 */
import { color } from '../color'

/**
 * A subtab that isn't selected has a transparent bottom border. The width of 3 applies to both
 * states, so the text doesn't move when the selection changes. The navbar's tabs instead change
 * their weight from 400 to 600, which can make a label wider. In tooltips, the line height equals
 * the font size, 12, so lines of a longer text stand close together.
 */
export const menus = {
  menubuttonBodyBackgroundColor: color.white,
  menubuttonHighlightColor: color.oxygenBlue100,
  menubuttonMainBorderColor: color.carbonGray200,
  menubuttonMainBorderStyle: 'solid',
  menubuttonMainBorderWidth: 1,
  menubuttonTextColor: color.carbonGray900,
  menubuttonTextSize: 16,

  editMenuOptionBackgroundColor: color.white,
  editMenuOptionHighlightColor: color.oxygenBlue100,
  editMenuOptionUnderlayColor: color.oxygenBlue100,
  editMenuOptionFontColor: color.oxygenBlue700,
  editMenuOptionFontSize: 14,

  popoverBackgroundColor: color.white,
  popoverBorderColor: color.carbonGray300,
  popoverBorderStyle: 'solid',
  popoverBorderWidth: 1,
  popoverPadding: 10,

  tooltipContentBackgroundColor: color.carbonGray600,
  tooltipContentBorderRadius: 6,
  tooltipContentBorderWidth: 0,
  tooltipContentColor: color.carbonGray100,
  tooltipContentFontSize: 12,
  tooltipContentLineHeight: 12,
  tooltipStrokeColor: color.carbonGray400,

  menuItemSmallSpacingHeadingAlignment: 12,

  navbarSelectedTabBottomBorderWidth: 3,
  navbarSelectedTabBottomBorderColor: color.carbonGray900,
  navbarSelectedTabBottomBorderColorPrimary: color.oxygenBlue700,
  navbarSelectedTabFontSize: 16,
  navbarSelectedTabFontColor: color.carbonGray900,
  navbarTabFontColorPrimary: color.oxygenBlue700,
  navbarTabFontColor: color.carbonGray700,
  navbarSelectedTabFontWeight: '600',
  navbarTabFontWeight: '400',

  subTabItemBorderStyle: 'solid',
  subTabItemBorderBottomWidth: 3,
  subTabItemBorderBottomSelectedColor: color.oxygenBlue700,
  subTabItemBorderBottomUnselectedColor: color.transparent,
  subTabItemTextSelectedColor: color.oxygenBlue700,
  subTabItemTextUnselectedColor: color.carbonGray700,
  subTabItemTextPaddingBottom: 8,
  subTabItemTextFontWeight: '600',
}
