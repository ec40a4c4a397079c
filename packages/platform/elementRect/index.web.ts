import { type View } from 'react-native'
import { type ElementRect } from './types'

/** Returns where a view is in the window. */
export const getElementRect = (view: View): ElementRect | undefined =>
  (view as unknown as HTMLElement).getBoundingClientRect()

/** Returns how far the whole page is scrolled. */
export const getPageScroll = () => ({ x: window.scrollX, y: window.scrollY })
