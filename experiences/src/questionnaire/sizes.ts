// Sizes of the questionnaire, in the pixels of React Native and CSS, which don't depend on the screen's density. All heights
// and widths that the functions take are those of the window.

import { type PlatformName } from '@zelto/platform/name'

/** In windows that are less high, such as a phone on its side, the header is low and has no title. */
export const MOBILE_HEIGHT_LANDSCAPE_BREAKPOINT = 400
/** The navigation bar of the web portals, above the questionnaire. */
export const PA_WEB_NAVBAR_HEIGHT = 55
/** The web portals' bar that suggests the app, above the questionnaire. */
export const PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT = 60
export const SCREENER_ITEM_MAX_WIDTH = 350

const PICTURE_WIDTH = 1166
const PICTURE_HEIGHT = 772
const PICTURE_MAX_WIDTH = 500

export const isHeaderTall = (height: number) => height >= MOBILE_HEIGHT_LANDSCAPE_BREAKPOINT
export const calculateHeaderSizeInPixels = (height: number) => (isHeaderTall(height) ? 80 : 30)

/**
 * The height of what stands below the header: the questions, or the thanks. Phones have no navigation bar, but keep its
 * height free, too: the margin above the header and the phone's own bars take up about as much.
 */
export const calculateQuestionnaireBodyHeightInPixels = (height: number, platform: PlatformName) => {
  const installBar = platform === 'web' ? PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT : 0
  return height - calculateHeaderSizeInPixels(height) - PA_WEB_NAVBAR_HEIGHT - installBar
}

/** The height of the view that suggests a skill. Its layout stretches or shrinks it to the space that there is. */
export const calculateFollowUpViewBodyHeightInPixels = (height: number, platform: PlatformName) => {
  const webBars = platform === 'web' ? PA_WEB_NAVBAR_HEIGHT + PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT : 0
  return height - calculateHeaderSizeInPixels(height) - webBars
}

/** The share of the window's width that the picture takes. High windows are tablets or browsers. */
const pictureShare = (height: number, width: number) => {
  if (height >= 1000) return 0.6
  return height < width ? 0.4 : 0.9
}

export const calculateImageDimensionsInPixels = ({
  screenHeight,
  screenWidth,
}: {
  screenHeight: number
  screenWidth: number
}) => {
  const width = Math.min(PICTURE_MAX_WIDTH, pictureShare(screenHeight, screenWidth) * screenWidth)
  return { width, height: (width * PICTURE_HEIGHT) / PICTURE_WIDTH }
}
