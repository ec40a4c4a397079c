import { startTransition, useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import { selectedTabOf, type TabsItem } from './model'
import { observable } from './observable'
import { useOptionsOf } from './shell'
import { ScreenContext } from './useShell'

/** The keys of the screens that still load what they show first. */
const busyScreens = observable<readonly string[]>([])

/** While the surrounding screen is busy, no hidden tab is drawn: that would take the processor from it. */
export const useBusyScreen = (isBusy: boolean) => {
  const { key } = useContext(ScreenContext)
  useLayoutEffect(() => {
    if (!isBusy) return
    busyScreens.set([...busyScreens.get(), key])
    return () => busyScreens.set(busyScreens.get().filter(each => each !== key))
  }, [isBusy, key])
}

/** Leaves time for whoever presses something as soon as it appears. */
const PAUSE_MS = 1500

/** Draws what is still hidden, while what is on show has nothing else to do. Without a `key` there is nothing to draw. */
export const useDrawnInAdvance = (key: string | undefined, draw: (key: string) => void) => {
  const isBusy = busyScreens.use().length > 0
  const drawNow = useEffectEvent(draw)
  useEffect(() => {
    if (key === undefined || isBusy) return
    // In a transition, so that a press needn't wait until it is drawn.
    const timer = setTimeout(() => startTransition(() => drawNow(key)), PAUSE_MS)
    return () => clearTimeout(timer)
  }, [key, isBusy])
}

/**
 * The keys of the tabs that are drawn: the first one, since the app's controllers live there, and each other from when it is
 * first opened. With `attach: 'afterInitialTab'` these follow by themselves, one by one, while the open tab is in view and
 * has nothing else to do.
 */
export const useDrawnTabs = (tabs: TabsItem, isVisible: boolean) => {
  const open = selectedTabOf(tabs).key
  const [drawn, setDrawn] = useState([tabs.children[0]!.key])
  if (!drawn.includes(open)) setDrawn([...drawn, open])

  const drawsAll = useOptionsOf()(tabs).bottomTabs?.attach === 'afterInitialTab'
  const next = drawsAll && isVisible ? tabs.children.find(({ key }) => !drawn.includes(key))?.key : undefined
  useDrawnInAdvance(next, tab => setDrawn(keys => (keys.includes(tab) ? keys : [...keys, tab])))
  return drawn
}
