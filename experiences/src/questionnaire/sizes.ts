import { type PlatformName } from '@zelto/platform/name'

/** Lower windows get a low header without a title. */
export const MOBILE_HEIGHT_LANDSCAPE_BREAKPOINT = 400
/** The bars that the web portals have around the questionnaire. */
export const PA_WEB_NAVBAR_HEIGHT = 55
export const PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT = 60
export const SCREENER_ITEM_MAX_WIDTH = 350

const PICTURE_WIDTH = 1166
const PICTURE_HEIGHT = 772
const PICTURE_MAX_WIDTH = 500

export const isHeaderTall = (height: number) => height >= MOBILE_HEIGHT_LANDSCAPE_BREAKPOINT
export const calculateHeaderSizeInPixels = (height: number) => (isHeaderTall(height) ? 80 : 30)

const barAbove = (platform: PlatformName) => (platform === 'web' ? PA_MOBILE_WEB_APP_INSTALL_BAR_HEIGHT : 0)

export const calculateQuestionnaireBodyHeightInPixels = (height: number, platform: PlatformName) =>
  height - (calculateHeaderSizeInPixels(height) + barAbove(platform) + PA_WEB_NAVBAR_HEIGHT)

export const calculateFollowUpViewBodyHeightInPixels = (height: number, platform: PlatformName) =>
  height -
  (calculateHeaderSizeInPixels(height) + (platform === 'web' ? barAbove(platform) + PA_WEB_NAVBAR_HEIGHT : 0))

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
