import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

// Types shared by the phone and the browser versions of the modules in this folder.

export interface RegionProps {
  /** Something lies above the region, so it can't be used by touch, keyboard or screen reader. It may still be visible. */
  isCovered?: boolean
  /** The region isn't visible, and so can't be used either. */
  isHidden?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** One of several screens that lie above each other. */
export interface StackedScreen {
  key: string
  /** How the screen comes in. When it is closed, it goes out in the same way. */
  animation: 'push' | 'rise' | 'fromSide' | 'fade'
  /** Whether a swipe from the edge closes the screen, on phones that have this gesture. */
  canSwipeBack?: boolean
  /** `isVisible` is only true for the top screen. A closed one that still slides out doesn't count as visible any more. */
  render: (state: { isVisible: boolean }) => ReactNode
}

export interface ScreensProps {
  /** From bottom to top. Each covers all those before it. */
  screens: StackedScreen[]
}

/** Several panes, of which one is open. */
export interface PanesProps {
  panes: { key: string; isOpen: boolean; content: ReactNode }[]
}

/** Ways to recover if code couldn't be loaded, for example because the page was opened before a new release. */
export interface CodeRecovery {
  /** Makes all further requests for code go to the server: the browser's cache may have a response that isn't code. */
  bypassCache: () => void
  /** Does nothing if the site can't be reached, because the browser's error page would replace the app. */
  reloadPage: () => Promise<void>
}

/** Returns the props that make a tab usable with a keyboard. */
export type TabKeyboardProps = (isSelected: boolean) => object

/**
 * Returns how far the on-screen keyboard covers a visible page from below. Hidden pages get 0, and don't render again for it.
 */
export type UseKeyboardOverlap = (isVisible: boolean) => number
