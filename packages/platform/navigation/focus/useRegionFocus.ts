import { useEffect, useLayoutEffect, useRef } from 'react'
import type { View } from 'react-native'
import { isFocusLost } from '../../keyboardFocus'
import { focusNearest } from './focusNearest'
import { onReplaced } from './onReplaced'
import { setTopRegion } from './topRegion'

/**
 * For browsers: keeps the focus out of a `Region` that can't be used. When the region can be used again, the focus returns to
 * where it was there, or goes to the region itself. Returns the ref for the region's view.
 */
export const useRegionFocus = (isUsable: boolean) => {
  const view = useRef<View>(null)
  const lastFocused = useRef<HTMLElement>(null)

  // Remembers what has the focus at each change. Once the region is covered, what covers it may have taken the focus already.
  useEffect(() => {
    const region = view.current as unknown as HTMLElement
    const rememberFocus = () => {
      const { activeElement } = document
      if (region.contains(activeElement)) lastFocused.current = activeElement as HTMLElement
    }
    // A field with `autoFocus` has the focus before this effect runs.
    rememberFocus()
    region.addEventListener('focusin', rememberFocus)
    return () => region.removeEventListener('focusin', rememberFocus)
  }, [])

  useLayoutEffect(() => {
    const region = view.current as unknown as HTMLElement
    region.inert = !isUsable
    if (isUsable || !lastFocused.current) return
    // While the region is covered, the element may be removed: the focus was on a row's button, and a dialog asked whether to
    // delete the row. Then the focus will return to what is in the element's place.
    return onReplaced(lastFocused.current, replacement => {
      lastFocused.current = replacement
    })
  }, [isUsable])

  // Runs after the layout effects of the whole page, which have set `inert` on each region. `isFocusLost` depends on that.
  useEffect(() => {
    if (!isUsable) return
    const region = view.current as unknown as HTMLElement
    setTopRegion(region)
    if (!isFocusLost()) return
    const previous = lastFocused.current
    focusNearest(previous?.isConnected ? previous : region, region)
  }, [isUsable])

  return view
}
