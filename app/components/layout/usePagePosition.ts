import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { type ScrollView } from 'react-native'

/** Long enough for Android to give the pages their new width after a rotation. React Native doesn't report when it has done so. */
const ROTATION_MS = 100

/**
 * Keeps a scroll view at the page that begins at `pageX`, also when the pages change their width. Returns the position for its
 * first render, and a function that jumps to the page, for a scroll view that was moved away from it.
 */
export const usePagePosition = (scrollView: RefObject<ScrollView | null>, pageX: number, width: number) => {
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
