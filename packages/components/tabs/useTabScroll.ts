import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { useEffect, useRef, useState } from 'react'
import { type ScrollView, type ScrollViewProps, type View } from 'react-native'

interface Options {
  tabCount: number
  showScrollButtons: boolean
  /** Every change of this value, also the one back to false, scrolls to the first tab. */
  resetNavBar: boolean
}

/** Scrolls the tabs of a `NavBar`, by its arrows or to a tab that the caller selects. */
export const useTabScroll = ({ tabCount, showScrollButtons, resetNavBar }: Options) => {
  const scrollView = useRef<ScrollView>(null)
  const row = useRef<View>(null)
  const tabs = useRef<(View | null)[]>([])
  /**
   * The tab to which an arrow or the caller has scrolled last. An arrow goes to the tab beside this one, wherever the person has
   * scrolled by hand since; only the very start of the row resets it. The last tabs can't scroll to the left edge, so from there
   * the first presses of the back arrow may move nothing.
   */
  const [startIndex, setStartIndex] = useState(0)
  const [contentWidth, setContentWidth] = useState(0)
  const [visibleWidth, setVisibleWidth] = useState(0)
  const [offset, setOffset] = useState(0)

  const isScrollable = contentWidth > visibleWidth
  const hasArrows = isScrollable && showScrollButtons

  const scrollTo = (x: number) => scrollView.current?.scrollTo({ x, animated: shouldAnimate() })
  useEffect(() => scrollTo(0), [resetNavBar])
  useEffect(() => {
    if (row.current) tabs.current[startIndex]?.measureLayout(row.current, x => scrollTo(x))
    // The arrows take some of the width, so once they appear the tabs can scroll further than before.
  }, [startIndex, hasArrows])

  const scrollViewProps = {
    ref: scrollView,
    scrollEnabled: isScrollable,
    onContentSizeChange: setContentWidth,
    onLayout: ({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width),
    scrollEventThrottle: 50,
    onScroll: ({ nativeEvent }) => {
      const { x } = nativeEvent.contentOffset
      setOffset(x)
      if (x <= 0) setStartIndex(0)
    },
  } satisfies ScrollViewProps & { ref: unknown }

  return {
    isScrollable,
    hasArrows,
    backArrow: {
      disabled: offset <= 0,
      // After scrolling by hand, the first tab can be out of view although `startIndex` is 0.
      onPress: () => (startIndex === 0 ? scrollTo(0) : setStartIndex(startIndex - 1)),
    },
    forwardArrow: {
      // Widths can be fractions, whose sum isn't exact.
      disabled: offset + visibleWidth >= contentWidth - 1,
      onPress: () => setStartIndex(Math.min(startIndex + 1, tabCount - 1)),
    },
    scrollToTab: setStartIndex,
    scrollViewProps,
    /** The refs of the view around all tabs, and of each tab. */
    row,
    tabs,
  }
}
