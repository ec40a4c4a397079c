import { type View } from 'react-native'
import { type ElementRect } from './types'

/** Undefined on phones: only browsers can tell at once where a view is. */
export const getElementRect = (_view: View): ElementRect | undefined => undefined

/** Always 0 on phones, where only views within a screen scroll. */
export const getPageScroll = () => ({ x: 0, y: 0 })
