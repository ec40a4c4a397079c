import { MENU_EDGE_WIDTH } from '@zelto/platform/navigation'
import { useState } from 'react'
import { type GestureResponderEvent } from 'react-native'

/** Tells whether the current swipe has begun at the left edge of the screen, where it opens the side menu. */
export const useEdgeSwipe = () => {
  const [isEdgeSwipe, setIsEdgeSwipe] = useState(false)
  const onTouchStart = ({ nativeEvent }: GestureResponderEvent) =>
    setIsEdgeSwipe(nativeEvent.touches[0]!.pageX < MENU_EDGE_WIDTH)
  const endSwipe = () => setIsEdgeSwipe(false)
  // Android cancels the touch when a list on the page begins to scroll.
  return { isEdgeSwipe, touchHandlers: { onTouchStart, onTouchEnd: endSwipe, onTouchCancel: endSwipe } }
}
