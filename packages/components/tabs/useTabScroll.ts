import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { useEffect, useRef, useState } from 'react'
import { type ScrollView, type ScrollViewProps, type View } from 'react-native'

interface Options {
  tabCount: number
  showScrollButtons: boolean
  /** The space that stays before the tab to which the row scrolls. */
  spaceBefore: number
  /** Every change of this value, also the one back to false, scrolls to the first tab. */
  resetNavBar: boolean
}

/** Scrolls the tabs of a `NavBar`, by its arrows or to a tab that the caller selects. */
export const useTabScroll = ({ tabCount, showScrollButtons, spaceBefore, resetNavBar }: Options) => {
  const scrollView = useRef<ScrollView>(null)
  const row = useRef<View>(null)
  const tabs = useRef<(View | null)[]>([])
  /**
   * The tab to which an arrow or the caller has scrolled last. The arrows go to the tabs beside this one. Scrolling by hand doesn't
   * change it, except for a return to the very start of the row.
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
    if (row.current) tabs.current[startIndex]?.measureLayout(row.current, x => scrollTo(x - spaceBefore))
    // The arrows take some of the width, so once they appear the tabs can scroll further than before.
  }, [startIndex, hasArrows, spaceBefore])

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
      // After scrolling by hand, the first tab can be out of view although `startIndex` is 0. After the caller has selected one of
      // the last tabs, which can't get to the left edge, it may take several presses until the row moves.
      onPress: () => (startIndex === 0 ? scrollTo(0) : setStartIndex(startIndex - 1)),
    },
    forwardArrow: {
      // Widths can be fractions, whose sum isn't exact.
      disabled: offset + visibleWidth >= contentWidth - 1,
      onPress: () => setStartIndex(Math.min(startIndex + 1, tabCount - 1)),
    },
    /** Scrolls to the tab with this index after the next render. */
    setStartIndex,
    scrollViewProps,
    /** The refs of the view around all tabs, and of each tab. */
    row,
    tabs,
  }
}
