import { startTransition, useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { observable } from './observable'

// Renders hidden parts in advance, such as other tabs and the side menu, so that they open at once. The visible screen comes
// first: while it is loading, nothing else is rendered.

/** How many components are busy now, according to `useBusyScreen`. */
const busyCount = observable(0)

/** For a screen that takes long to load: while any component is busy, nothing hidden is rendered in advance. */
export const useBusyScreen = (isBusy: boolean) =>
  useLayoutEffect(() => {
    if (!isBusy) return
    busyCount.set(busyCount.get() + 1)
    return () => busyCount.set(busyCount.get() - 1)
  }, [isBusy])

/** By then, people who press something as soon as it appears have done so. */
const DELAY_MS = 1500

/**
 * Calls `render` with the key once the app has been idle for a moment. The caller then passes the key of the next part that is
 * still to be rendered, or undefined if there is none.
 */
export const usePrerender = (key: string | undefined, render: (key: string) => void) => {
  const isAnyBusy = busyCount.use() > 0
  const renderNow = useEffectEvent(render)
  useEffect(() => {
    if (key === undefined || isAnyBusy) return
    // As a transition, it gives way to a press that comes meanwhile.
    const timer = setTimeout(() => startTransition(() => renderNow(key)), DELAY_MS)
    return () => clearTimeout(timer)
  }, [key, isAnyBusy])
}
