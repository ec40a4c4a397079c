import { type RefObject, useLayoutEffect } from 'react'
import { type View } from 'react-native'

/** As long as it is set, nobody can press or type anything in the view. */
export const useInert = (view: RefObject<View | null>, isInert: boolean) =>
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    element?.toggleAttribute('inert', isInert)
  }, [view, isInert])
