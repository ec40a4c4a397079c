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

  defaultBackground: color.white,

  cardBorderThickness: 1,
  cardBorderColor: color.carbonGray300,
  cardPaddingDefault: 16,

  roundedContainerBorderRadius: 10,
}
