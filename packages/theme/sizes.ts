import { deviceSizes } from './deviceSizes'
import { FontSize } from './fonts'
import { Space } from './space'

// Sizes of the app's components, in points (iOS) or density-independent pixels (Android).

/** The smallest space above the content of overlays that cover the whole screen. */
export const MIN_FULLSCREEN_OVERLAY_TOP_PADDING = 20

const GUTTER_SIZE = Space[4]
const GUTTER_SIZE_LARGE = 20
const BTN_HEIGHT = deviceSizes.isNarrow ? 50 : 55
const TODAY_SPACING_VERTICAL = Space[7]
const MAX_CONTENT_WIDTH = 600

export const Sizes = {
  // The device. `deviceSizes.ts` explains the values.
  windowWidth: deviceSizes.windowWidth,
  isWindowSm: () => deviceSizes.isNarrow,
  STATUS_BAR_HEIGHT: deviceSizes.statusBarHeight,
  SOFTWARE_NAV_BAR: deviceSizes.androidButtonsHeight,
  BOTTOM_SWIPE_REGION: deviceSizes.iosSwipeAreaHeight,

  // Layout. A gutter is the space on both sides of the content.
  GUTTER_SIZE,
  GUTTER_SIZE_LARGE,
  NAVIGATION_BAR_HEIGHT_FIXED: 50,
  /** The space that stays above an element after scrolling to it. */
  SCROLL_BUFFER: 10,
  CARD_RADIUS: Space[6],
  CARD_WIDTH: Math.min(deviceSizes.windowWidth, MAX_CONTENT_WIDTH) - 2 * GUTTER_SIZE_LARGE,
  FOOTER_BAR_PADDING_VERTICAL: GUTTER_SIZE / 2,
  FOOTER_BAR_BOX_SHADOW_HEIGHT: Space[2],
  FOOTER_BAR_BOX_SHADOW_RADIUS: Space[3],
  SECTION_MARGIN_BOTTOM: Space[7],
  TABLE_ROW_MIN_HEIGHT: 55,

  // Buttons and icons. An accessory is a checkbox or a radio button.
  ACCESSORY_SIZE: 24,
  ACCESSORY_BORDER_WIDTH: 2,
  ACTIVITY_INDICATOR_SM_SIZE_FIXED: 20,
  ACTIVITY_INDICATOR_LG_SIZE_FIXED: 36,
  BTN_HEIGHT,
  BTN_MIN_HEIGHT: 44,
  /** Larger than half of the height, so that the ends are round. */
  BTN_RADIUS: BTN_HEIGHT,
  INFO_BTN_SIZE: 24,
  LOGO_SIZE: 65,

  // Forms.
  CHECKBOX_BORDER_RADIUS: 7,
  FORM_ELEMENT_RADIUS: Space[4],
  FORM_LABEL_FONTSIZE: FontSize[5],
  INPUT_LABEL_FONTSIZE: FontSize[6],
  TEXT_INPUT_FONTSIZE: FontSize[6],
  /** How much the text in an input of one line may grow with the phone's font size. */
  TEXT_INPUT_FONT_SCALE_MULTIPLIER_MAX: 1.2,
  TEXT_INPUT_HEIGHT: 50,
  TEXT_INPUT_MAX_HEIGHT: 170,
  TEXT_INPUT_PADDING_X: 9,
  TEXT_INPUT_PADDING_Y: 5,
  TEXT_INPUT_RADIUS: 7,
  TEXTAREA_INPUT_HEIGHT: 100,
  TOUCHABLE_INPUT_HEIGHT: Space[9],
  BIOMARKER_INPUT_WIDTH: 160,
  BIOMARKER_INPUT_HEIGHT: 80,

  // The menu for adding readings.
  ADDMENU_ITEM_HEIGHT: 60,
  ADDMENU_ITEM_MARGIN: 10,
  ADDMENU_CLOSE_BUTTON_SIZE: 72,

  // The Today screen.
  TODAY_SPACING_VERTICAL,
  TODAY_SPACING_VERTICAL_HALF: TODAY_SPACING_VERTICAL / 2,
  /** The patient's goal fades out while the screen scrolls this far. */
  GOALVIEW_HEIGHT: 180,

  // Videos.
  EDUCATIONAL_VIDEO_PLAY_ICON_SIZE: 70,
  EDUCATIONAL_VIDEO_LOCK_ICON_SIZE: 60,

  // Chat. An adaptive card is a message with buttons and fields.
  COMPOSE_BAR_HEIGHT: 55,
  ADAPTIVE_CARD_PADDING_X: Space[5],
  ADAPTIVE_CARD_PADDING_Y: Space[6],
  CHAT_AVATAR_SIZE: 32,
  CHAT_AVATAR_RADIUS: 16,
  CHAT_BUBBLE_MAX_WIDTH_PERCENTAGE: 0.77,
  CHAT_BUBBLE_MIN_WIDTH: 42,
  CHAT_BUBBLE_PADDING_X: Space[4],
  CHAT_BUBBLE_PADDING_Y: Space[3],
  CHAT_BUBBLE_RADIUS: 16,
  CHAT_BUBBLE_TEXT_SIZE: FontSize[5],
  CHAT_MSG_DATE_HEIGHT: 28,
  CHAT_MSG_DATE_MARGIN_X: Space[3],
  CHAT_MSG_DATE_TEXT_SIZE: FontSize[2],
  CHAT_MSG_ERROR_TEXT_SIZE: FontSize[3],
}
