// Sizes of the questionnaire, in the pixels of React Native and CSS, which don't depend on the screen's density. All heights
// and widths that the functions take are those of the window.

import { type PlatformName } from '@zelto/platform/name'

/** In windows that are less high, such as a phone on its side, the header is low and has no title. */
export const MOBILE_HEIGHT_LANDSCAPE_BREAKPOINT = 400
/** The navigation bar that the patient app ("PA") has in a browser, above the questionnaire. */
export const PA_WEB_NAVBAR_HEIGHT = 55
/** The bar below it, which suggests to install the phone app. */
export const PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT = 60
const WEB_BARS_HEIGHT = PA_WEB_NAVBAR_HEIGHT + PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT
/** About what the margin above the header and the phone's own bars take up together. */
const PHONE_BARS_HEIGHT = 55

export const SCREENER_ITEM_MAX_WIDTH = 350

const PICTURE_WIDTH = 1166
const PICTURE_HEIGHT = 772
const PICTURE_MAX_WIDTH = 500

export const isHeaderTall = (height: number) => height >= MOBILE_HEIGHT_LANDSCAPE_BREAKPOINT
export const calculateHeaderSizeInPixels = (height: number) => (isHeaderTall(height) ? 80 : 30)

const getHeightBelowHeader = (height: number, barsHeight: number) =>
  height - calculateHeaderSizeInPixels(height) - barsHeight

/** The height of what stands below the header: the questions, or the thanks. */
export const calculateQuestionnaireBodyHeightInPixels = (height: number, platform: PlatformName) =>
  getHeightBelowHeader(height, platform === 'web' ? WEB_BARS_HEIGHT : PHONE_BARS_HEIGHT)

/** The height of the view that suggests a skill. On phones, the layout itself takes off what the bars need. */
export const calculateFollowUpViewBodyHeightInPixels = (height: number, platform: PlatformName) =>
  getHeightBelowHeader(height, platform === 'web' ? WEB_BARS_HEIGHT : 0)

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
