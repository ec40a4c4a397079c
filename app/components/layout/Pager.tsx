import { Region } from '@zelto/platform/navigation/Region'
import { Children, type ReactNode, useRef } from 'react'
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native'
import { useEdgeSwipe } from './useEdgeSwipe'
import { useLayout } from './useLayout'
import { usePagePosition } from './usePagePosition'

const styles = StyleSheet.create({
  pager: { flex: 1 },
  content: { height: '100%' },
  // Otherwise the shadows of one page would be visible on the next one.
  page: { height: '100%', overflow: 'hidden' },
})

/** How far a page may be from its place, as a part of its width, because of rounding. */
const TOLERANCE = 0.01

interface Props {
  /** The index of the current page. */
  page: number
  /** Called when the person has swiped to another page. The owner then has to pass its index as `page`. */
  onPageChange: (page: number) => void
  isSwipeable?: boolean
  /** The pages. All of them are rendered, but only the current one can be used. */
  children: ReactNode
}

/** Shows one of several pages, which lie side by side. A person swipes to the next one, and a new `page` jumps to any. */
export const Pager = ({ page, onPageChange, isSwipeable = true, children }: Props) => {
  const [layout, onLayout] = useLayout()
  const width = layout?.width ?? Dimensions.get('window').width
  const scrollView = useRef<ScrollView>(null)
  const { initialOffset, jumpToPage } = usePagePosition(scrollView, page * width, width)
  const { isEdgeSwipe, touchHandlers } = useEdgeSwipe()

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent
    // The window is changing its width, and the pages still have the previous one.
    if (Math.abs(layoutMeasurement.width - width) >= 1) return

    const position = contentOffset.x / width
    if (!isSwipeable) {
      // Browsers scroll to a text that the person searches for, even if it's on another page.
      if (Math.abs(position - page) > TOLERANCE) jumpToPage()
      return
    }
    const nearestPage = Math.round(position)
    const hasArrived = Math.abs(position - nearestPage) < TOLERANCE
    if (hasArrived && nearestPage !== page) onPageChange(nearestPage)
  }

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      // The pages must not move while the side menu opens.
      scrollEnabled={isSwipeable && !isEdgeSwipe}
      {...touchHandlers}
      contentOffset={initialOffset}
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
