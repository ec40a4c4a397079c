import { type View } from 'react-native'
import { type ElementRect } from './types'

/** Where a view is in the window. Only browsers tell it at once. */
export const getElementRect = (_view: View): ElementRect | undefined => undefined

/** How far the page is scrolled. On phones only views within a screen scroll. */
export const getPageScroll = () => ({ x: 0, y: 0 })
