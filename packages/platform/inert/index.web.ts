import { type RefObject, useLayoutEffect } from 'react'
import { type View } from 'react-native'

/** While `isInert` is true, nothing in the view can be pressed or focused, and screen readers skip it. */
export const useInert = (view: RefObject<View | null>, isInert: boolean) =>
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    element?.toggleAttribute('inert', isInert)
  }, [view, isInert])
