import { arrowSteps } from '@zelto/platform/arrowKeys'
import { triggerHaptic } from '@zelto/platform/haptics'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type GestureResponderEvent, type ViewProps } from 'react-native'
import { nearestIndex } from './chartLayout'

/** How long a finger has to rest on a chart until it selects a point, in milliseconds. Otherwise it scrolls the page. */
const SHOW_GRAPH_FLYOUT_DELAY = 100

const isMouse = (nativeEvent: object) => 'type' in nativeEvent && nativeEvent.type === 'mousedown'

/** A finger or a pressed mouse on the chart. */
interface Touch {
  /** The distance from the left edge of the chart. */
  x: number
  /** Selects a point when the delay is over. */
  timer?: ReturnType<typeof setTimeout>
  /** The index of the nearest point. Undefined until the delay is over, since nothing is selected before. */
  nearestPoint?: number
  /** Whether `onHold` was called for this touch. */
  isHeld?: boolean
}

/**
 * Selects a point of a chart by a finger, a mouse or the arrow keys. Returns the index of the selected point, and the props of the
 * view around the chart.
 *
 * `positions` has the distance of each point from the left edge. `onHold` is called with `true` when a finger begins to select
 * points, and with `false` when it is lifted: the page must not scroll in between.
 */
export const useChartTouch = (positions: number[], onHold: (isHeld: boolean) => void) => {
  const [selectedIndex, setSelectedIndex] = useState<number>()
  const touch = useRef<Touch>({ x: 0 })

  const selectNearest = () => {
    touch.current.nearestPoint = nearestIndex(positions, touch.current.x)
    setSelectedIndex(touch.current.nearestPoint)
  }

  const start = ({ nativeEvent }: GestureResponderEvent) => {
    const beginSelection = () => {
      // A pressed mouse doesn't scroll. `onHold` would only remove the page's scrollbar, and the chart would jump aside.
      if (!isMouse(nativeEvent)) {
        touch.current.isHeld = true
        onHold(true)
      }
      selectNearest()
    }
    touch.current = {
      x: nativeEvent.locationX,
      timer: setTimeout(beginSelection, SHOW_GRAPH_FLYOUT_DELAY),
    }
  }

  const move = ({ nativeEvent }: GestureResponderEvent) => {
    touch.current.x = nativeEvent.locationX
    const { nearestPoint } = touch.current
    if (nearestPoint === undefined || nearestPoint === nearestIndex(positions, touch.current.x)) return
    triggerHaptic('selection', false)
    selectNearest()
  }

  const end = () => {
    clearTimeout(touch.current.timer)
    if (touch.current.isHeld) onHold(false)
    touch.current = { x: 0 }
    setSelectedIndex(undefined)
  }
  const endOnUnmount = useEffectEvent(end)
  useEffect(() => () => endOnUnmount(), [])

  const deselect = () => setSelectedIndex(undefined)
  // The first press of an arrow key selects the last point, which is the newest one.
  const selectByKey = (step: number) =>
    setSelectedIndex((current = positions.length) =>
      Math.max(0, Math.min(positions.length - 1, current + step)),
    )

  const handlers: ViewProps = {
    onStartShouldSetResponder: () => positions.length > 0,
    onResponderGrant: start,
    onResponderMove: move,
    onResponderRelease: end,
    // The page may take over the touch to scroll, but only until a point is selected. Then `end` also stops the timer.
    onResponderTerminationRequest: () => touch.current.nearestPoint === undefined,
    onResponderTerminate: end,
    onBlur: deselect,
    ...arrowSteps(selectByKey, deselect),
  }
  return [selectedIndex, handlers] as const
}
