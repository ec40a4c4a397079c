import { color } from '../color'

export const layout = {
  dividerColor: color.carbonGray300,
  dividerDefaultThickness: 1,
  dividerDefaultAxisMargins: 8,

  standardSpacingMedium: 20,
  standardSpacingSmallMedium: 12,
  standardSpacingSmall: 8,
  standardSpacingIcons: 4,
  standardSpacingLarge: 32,

  /** The tinted ground of pages and top bars, from which white cards lift off. */
  pageBackground: 'rgb(240, 246, 252)',
  defaultBackground: color.white,

  cardBorderThickness: 1,
  cardBorderColor: color.calciumBlue100,
  cardPaddingDefault: 20,

  roundedContainerBorderRadius: 20,
}
