import { MENU_EDGE_WIDTH } from '@zelto/platform/navigation'
import { Region } from '@zelto/platform/navigation/Region'
import {
  Children,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import {
  Dimensions,
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native'
import { useLayout } from './useLayout'

const styles = StyleSheet.create({
  pager: { flex: 1 },
  content: { height: '100%' },
  // Otherwise the shadows of one page would be visible on the next one.
  page: { height: '100%', overflow: 'hidden' },
})

/** How far a page may be from its place, as a part of its width, because of rounding. */
const TOLERANCE = 0.01

/** Long enough for Android to give the pages their new width after a rotation. React Native doesn't report when it has done so. */
const ROTATION_MS = 100

/**
 * Keeps a scroll view at the page that begins at `pageX`, also when the pages change their width. Returns the position for its
 * first render, and a function that jumps to the page, for a scroll view that was moved away from it.
 */
const usePagePosition = (scrollView: RefObject<ScrollView | null>, pageX: number, width: number) => {
  const jumpToPage = () => scrollView.current?.scrollTo({ x: pageX, animated: false })
  const correctPosition = useEffectEvent(jumpToPage)

  useLayoutEffect(() => correctPosition(), [pageX])
  // After a rotation, Android makes the jump above while the pages still have their old width. If they get wider, the jump ends too
  // early, so it is repeated.
  useEffect(() => {
    const timer = setTimeout(() => correctPosition(), ROTATION_MS)
    return () => clearTimeout(timer)
  }, [width])

  // Phones scroll whenever `contentOffset` changes, so that prop always gets the first position.
  const [initialOffset] = useState({ x: pageX, y: 0 })
  return { initialOffset, jumpToPage }
}

/** Tells whether the current swipe has begun at the left edge of the screen, where it opens the side menu. */
const useEdgeSwipe = () => {
  const [isEdgeSwipe, setIsEdgeSwipe] = useState(false)
  const onTouchStart = ({ nativeEvent }: GestureResponderEvent) =>
    setIsEdgeSwipe(nativeEvent.touches[0]!.pageX < MENU_EDGE_WIDTH)
  const endSwipe = () => setIsEdgeSwipe(false)
  // Android cancels the touch when a list on the page begins to scroll.
  return { isEdgeSwipe, touchHandlers: { onTouchStart, onTouchEnd: endSwipe, onTouchCancel: endSwipe } }
}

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
