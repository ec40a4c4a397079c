import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

// What the parts that phones and browsers have in their own ways have in common.

export interface RegionProps {
  /** Something lies above: in sight perhaps, but out of reach for fingers, keys and screen readers. */
  isCovered: boolean
  /** Out of sight too. */
  isHidden?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

export interface ScreensProps<T extends { key: string }> {
  /** From the bottom up. The top one, and what can be seen through it, is in sight. */
  items: T[]
  /** How a new one arrives: from the side, or from below. */
  arrival: 'slide' | 'rise'
  isSeeThrough?: (item: T) => boolean
  canSwipeBack?: (item: T) => boolean
  /** The system has taken the screen away, by a swipe. */
  onClosed: (key: string) => void
  /** Draws one. A screen on its way out has no place any more: it gets -1. */
  children: (item: T, place: number) => ReactNode
}

export interface PanesProps {
  panes: { key: string; isOpen: boolean; content: ReactNode }[]
}

/** What helps when a piece of the app's code didn't arrive, as happens in a page that was opened before a release. */
export interface CodeRenewal {
  /** An answer that wasn't code is remembered with its address, so the next ones are asked for at others. */
  changeAddresses: () => void
  /** Does nothing while the site can't be reached: the browser's own error page would take the app's place. */
  reloadPage: () => Promise<void>
}

/** What a tab has for people who use a keyboard. */
export type TabKeys = (isOpen: boolean) => object
