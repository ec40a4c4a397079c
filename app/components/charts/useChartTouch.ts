import { arrowSteps } from '@zelto/platform/arrowKeys'
import { triggerHaptic } from '@zelto/platform/haptics'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type GestureResponderEvent, type ViewProps } from 'react-native'
import { nearestIndex } from './chartLayout'

/** A finger that has moved on by then is scrolling the page. */
export const SHOW_GRAPH_FLYOUT_DELAY = 100

/**
 * The point of a chart that a finger, a mouse or the arrow keys have selected, as its index, and the properties of the
 * view that they touch. `places` are the points' distances from the left. `onHold` tells whether a finger rests on the
 * chart, and the page must not scroll.
 */
export const useChartTouch = (places: number[], onHold: (isHeld: boolean) => void) => {
  const [selected, setSelected] = useState<number>()
  const finger = useRef<{ x: number; timer?: ReturnType<typeof setTimeout>; isHeld?: boolean }>({ x: 0 })

  const hold = () => {
    finger.current.isHeld = true
    onHold(true)
    setSelected(nearestIndex(places, finger.current.x))
  }
  const start = ({ nativeEvent }: GestureResponderEvent) => {
    finger.current = { x: nativeEvent.locationX, timer: setTimeout(hold, SHOW_GRAPH_FLYOUT_DELAY) }
  }
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    finger.current.x = nativeEvent.locationX
    const nearest = nearestIndex(places, nativeEvent.locationX)
    if (!finger.current.isHeld || nearest === selected) return
    triggerHaptic('selection', false)
    setSelected(nearest)
  }
  const end = () => {
    clearTimeout(finger.current.timer)
    if (finger.current.isHeld) onHold(false)
    finger.current = { x: 0 }
    setSelected(undefined)
  }
  const endAtLast = useEffectEvent(end)
  useEffect(() => () => endAtLast(), [])

  const step = (by: number) =>
    setSelected(Math.max(0, Math.min(places.length - 1, (selected ?? places.length) + by)))
  const handlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: start,
    onResponderMove: move,
    onResponderRelease: end,
    onResponderTerminate: end,
    onResponderTerminationRequest: () => !finger.current.isHeld,
    onBlur: end,
    ...arrowSteps(step, end),
  }
  return [selected, places.length ? handlers : undefined] as const
}
