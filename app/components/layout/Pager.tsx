import { MENU_EDGE_WIDTH } from '@zelto/platform/navigation'
import { Region } from '@zelto/platform/navigation/Region'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { Children, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react'
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native'
import { useLayout } from './useLayout'

const styles = StyleSheet.create({
  pager: { flex: 1 },
  content: { height: '100%' },
  // A shadow of one page would else lie over the next.
  page: { height: '100%', overflow: 'hidden' },
})

interface Props {
  /** The index of the page on show. */
  page: number
  onPageChange: (page: number) => void
  isSwipeable?: boolean
  /** The pages. All are rendered; only the one on show can be used. */
  children: ReactNode
}

/** Pages side by side. A person swipes from one to the next, and the owner shows any page at once. */
export const Pager = ({ page, onPageChange, isSwipeable = true, children }: Props) => {
  const [layout, onLayout] = useLayout()
  const width = layout?.width ?? Dimensions.get('window').width
  const scrollView = useRef<ScrollView>(null)
  // Where phones begin. If it changed later, they would scroll there again.
  const [start] = useState({ x: page * width, y: 0 })

  const x = page * width
  useLayoutEffect(() => scrollView.current?.scrollTo({ x, animated: false }), [x])
  // Android scrolls before the pages have their new width, and so not far enough.
  const latestX = useLatest(x)
  useEffect(() => {
    const timer = setTimeout(() => scrollView.current?.scrollTo({ x: latestX.current, animated: false }), 100)
    return () => clearTimeout(timer)
  }, [width, latestX])

  // Such a swipe opens the side menu.
  const [isFromEdge, setIsFromEdge] = useState(false)

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width
    const reached = Math.round(position)
    // While the window changes its width, the pages still have the former one.
    const isMeasured = Math.abs(nativeEvent.layoutMeasurement.width - width) < 1
    if (!isMeasured) return
    if (!isSwipeable) {
      // Browsers scroll to what they search for, also on a covered page.
      if (Math.abs(position - page) > 0.01) scrollView.current?.scrollTo({ x, animated: false })
    } else if (reached !== page && Math.abs(position - reached) < 0.01) onPageChange(reached)
  }

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      scrollEnabled={isSwipeable && !isFromEdge}
      onTouchStart={({ nativeEvent }) => setIsFromEdge(nativeEvent.touches[0]!.pageX < MENU_EDGE_WIDTH)}
      onTouchEnd={() => setIsFromEdge(false)}
      // Android cancels the touch once a list on the page scrolls.
      onTouchCancel={() => setIsFromEdge(false)}
      contentOffset={start}
      onLayout={onLayout}
      onScroll={onScroll}
      scrollEventThrottle={16}
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      style={styles.pager}
      contentContainerStyle={styles.content}
    >
      {Children.map(children, (child, index) => (
        <Region isCovered={index !== page} style={[styles.page, { width }]}>
          {child}
        </Region>
      ))}
    </ScrollView>
  )
}
