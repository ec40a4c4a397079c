import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { useEffect, useRef, useState } from 'react'
import { type ScrollView, type ScrollViewProps, type View } from 'react-native'

interface Options {
  tabCount: number
  showScrollButtons: boolean
  /** Each change scrolls back to the first tab. */
  resetNavBar: boolean
}

/**
 * Scrolls the tabs of a `NavBar`, by its arrows or to a tab that the caller selects.
 *
 * `startIndex` is the tab to which an arrow or the caller has scrolled last. Each arrow goes to the tab beside that one, on
 * purpose also after the person has scrolled elsewhere by hand. Only scrolling back to the very start resets it.
 */
export const useTabScroll = ({ tabCount, showScrollButtons, resetNavBar }: Options) => {
  const scrollView = useRef<ScrollView>(null)
  const row = useRef<View>(null)
  const tabs = useRef<(View | null)[]>([])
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
    setStartIndex,
    scrollViewProps,
    row,
    tabs,
  }
}
