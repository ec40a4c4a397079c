import { Sizes } from '@zelto/theme/sizes'
import { type ThemeTokens } from '@zelto/tokens/designTokens'

/** The padding of panels. On a narrow phone it is smaller, so that the buttons are in view without scrolling. */
export const panelPadding = ({ cardPaddingDefault }: ThemeTokens) =>
  Sizes.isWindowSm() ? 12 : cardPaddingDefault
