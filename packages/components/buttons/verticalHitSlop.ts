import { type ViewStyle } from 'react-native'
import { CONTENT_HEIGHT } from './buttonLook'

/** The smallest height that a finger hits reliably. */
const MIN_TOUCH_HEIGHT = 44

/** Extends the touchable area of a low button above and below its frame. Browsers ignore `hitSlop`. */
export const verticalHitSlop = ({ minHeight, paddingVertical }: ViewStyle) => {
  const height = Math.max(Number(minHeight), CONTENT_HEIGHT + 2 * Number(paddingVertical))
  const slop = Math.max(0, (MIN_TOUCH_HEIGHT - height) / 2)
  return { top: slop, bottom: slop }
}
