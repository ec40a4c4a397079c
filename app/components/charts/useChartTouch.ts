import { arrowSteps } from '@zelto/platform/arrowKeys'
import { triggerHaptic } from '@zelto/platform/haptics'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type GestureResponderEvent, type ViewProps } from 'react-native'
import { nearestIndex } from './chartLayout'

/** In milliseconds. A finger that moves on before is scrolling the page. */
const SHOW_GRAPH_FLYOUT_DELAY = 100

/** A pressed mouse scrolls nothing. To hold the page would take away its scroll bar, and the chart would jump aside. */
const isMouse = (nativeEvent: object) => 'type' in nativeEvent && nativeEvent.type === 'mousedown'

/**
 * Which point of a chart is selected by a finger, a mouse or the arrow keys: its index, and the properties of the view
 * that they touch. `places` says how far each point is from the left. `onHold` tells when a finger rests on the chart,
 * and when it has gone: meanwhile the page must not scroll.
 */
export const useChartTouch = (places: number[], onHold: (isHeld: boolean) => void) => {
  const [selected, setSelected] = useState<number>()
  const touch = useRef<{ timer?: ReturnType<typeof setTimeout>; x: number; held?: number }>({ x: 0 })

  const select = () => {
    touch.current.held = nearestIndex(places, touch.current.x)
    setSelected(touch.current.held)
  }
  const start = ({ nativeEvent }: GestureResponderEvent) => {
    const hold = () => {
      if (!isMouse(nativeEvent)) onHold(true)
      select()
    }
    touch.current = { x: nativeEvent.locationX, timer: setTimeout(hold, SHOW_GRAPH_FLYOUT_DELAY) }
  }
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { held } = touch.current
    touch.current.x = nativeEvent.locationX
    if (held === undefined || held === nearestIndex(places, nativeEvent.locationX)) return
    triggerHaptic('selection', false)
    select()
  }
  const end = () => {
    clearTimeout(touch.current.timer)
    if (touch.current.held !== undefined) onHold(false)
    touch.current = { x: 0 }
    setSelected(undefined)
  }
  const endAtLast = useEffectEvent(end)
  useEffect(() => () => endAtLast(), [])

  const hide = () => setSelected(undefined)
  // The first key selects the newest point.
  const step = (by: number) =>
    setSelected((current = places.length) => Math.max(0, Math.min(places.length - 1, current + by)))

  const handlers: ViewProps = {
    onStartShouldSetResponder: () => places.length > 0,
    onResponderGrant: start,
    onResponderMove: move,
    onResponderRelease: end,
    onResponderTerminate: end,
    onResponderTerminationRequest: () => touch.current.held === undefined,
    onBlur: hide,
    ...arrowSteps(step, hide),
  }
  return [selected, handlers] as const
}
