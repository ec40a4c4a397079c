import { platformName } from '@zelto/platform/name'
import { initialWindowMetrics } from '@zelto/platform/safeArea'
import { Dimensions, StatusBar } from 'react-native'

// Sizes of the device, measured once when the app starts. They don't change when the phone is turned or the window resized:
// `useWindowDimensions` and `useSafeAreaInsets` give the current ones.

const isIos = platformName === 'ios'
const { width: windowWidth, height: windowHeight } = Dimensions.get('window')
/** The areas at the edges that the system covers, such as the status bar. */
const insets = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 }

/**
 * Status bars without a notch are up to 24 high. On a phone that lies on its side, the notch is on the left or on the right.
 */
const hasNotch = Math.max(insets.top, insets.right, insets.left) > 24
/**
 * A rough value: the status bars of newer iPhones are up to 15 higher. What needs the exact height takes it from
 * `useSafeAreaInsets`.
 */
const iosStatusBarHeight = hasNotch ? 44 : 20

/** Components read these values from `Sizes` (sizes.ts). */
export const deviceSizes = {
  windowWidth,
  /** Whether the phone is as narrow as the smallest iPhones, which are 320 wide. */
  isNarrow: Math.min(windowWidth, windowHeight) <= 320,
  statusBarHeight: isIos ? iosStatusBarHeight : (StatusBar.currentHeight ?? 0),
  /** The height of Android's own buttons, which lie over the app. */
  androidButtonsHeight: platformName === 'android' ? insets.bottom : 0,
  /** On iPhones without a home button, the height of the area for leaving the app by a swipe. */
  iosSwipeAreaHeight: isIos ? insets.bottom : 0,
}
