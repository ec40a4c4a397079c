import { type View } from 'react-native'
import { type ElementRect } from './types'

/** Where a view is in the window. */
export const getElementRect = (view: View): ElementRect | undefined =>
  (view as unknown as HTMLElement).getBoundingClientRect()

export const getPageScroll = () => ({ x: window.scrollX, y: window.scrollY })
