import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

// Types shared by the phone and the browser versions of the modules in this folder.

export interface RegionProps {
  /** Something lies above the region: it can't be used by touch, keyboard or screen reader, but may be visible. */
  isCovered: boolean
  /** The region isn't visible either. */
  isHidden?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export interface ScreensProps<T extends { key: string }> {
  /** From bottom to top. The top one is visible, and those below it as far as the ones above are transparent. */
  items: T[]
  /** How a new screen appears: from the side, or from below. */
  animation: 'slide' | 'rise'
  isTransparent?: (item: T) => boolean
  /** Such an item comes from the side, whatever the animation of the others. */
  isFromSide?: (item: T) => boolean
  canSwipeBack?: (item: T) => boolean
  /** While such an item is on top, a phone doesn't turn its screen. */
  staysUpright?: (item: T) => boolean
  /** Called when the system has closed a screen after a swipe. */
  onClosed: (key: string) => void
  /** Renders an item. For a removed screen that is still animating out, `index` is -1. */
  children: (item: T, index: number) => ReactNode
}

export interface PanesProps {
  panes: { key: string; isOpen: boolean; content: ReactNode }[]
}

/** Ways to recover if code couldn't be loaded, for example because the page was opened before a new release. */
export interface CodeRecovery {
  /** Changes the addresses of all further requests for code, because a response that wasn't code stays cached. */
  changeAddresses: () => void
  /** Does nothing if the site can't be reached, because the browser's error page would replace the app. */
  reloadPage: () => Promise<void>
}

/** Returns the props that make a tab usable with a keyboard. */
export type TabKeyboardProps = (isOpen: boolean) => object

/** Gives how far the on-screen keyboard lies over a page that is visible. Others aren't drawn again for it. */
export type UseKeyboardOverlap = (isVisible: boolean) => number
