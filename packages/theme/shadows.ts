import { withOpacity } from './mixColors'

const cardShadow = 'rgba(22, 56, 76, 0.08)'

/**
 * The shadows of raised surfaces, for `boxShadow`. Android before version 9 draws none, nor do browsers with forced colours, so
 * each surface also has a thin border or a colour of its own.
 */
export const Shadows = {
  card: `0 6px 20px ${cardShadow}`,
  /** Falls upwards, on the page above the bar. */
  tabBar: `0 -4px 20px ${cardShadow}`,
  chatBubble: '0 2px 10px rgba(22, 56, 76, 0.07)',
  /** In the button's own colour. */
  button: (color: string) => `0 6px 14px ${withOpacity(color, 0.28)}`,
  /** Below the coloured band at the top of a page, in its own colour. */
  band: (color: string) => `0 8px 24px ${withOpacity(color, 0.3)}`,
}
