import { useId } from 'react'
import { type GestureResponderEvent, type PressableProps } from 'react-native'

/** Somebody whose finger trembles, or whose phone is slow, presses a second time within this many milliseconds. */
const SECOND_PRESS_MS = 500

/** How far apart the two presses may lie, in points. */
const SAME_PLACE = 20

/** What is read of the event behind a press: a touch on phones, a click in browsers. */
interface NativePress {
  /** The place on the screen of a phone. In browsers it is that on the page, which may have scrolled since the first press. */
  pageX?: number
  pageY?: number
  /** The place in the window of a browser. */
  clientX?: number
  clientY?: number
  /** The time of a touch, in milliseconds. Its clock isn't that of `Date`. */
  timestamp?: number
  /** The time of a click, by a clock of the browser's own. */
  timeStamp?: number
  /** 0 for a click that a key or a screen reader has made. Phones don't have it. */
  detail?: number
}

interface Press {
  /** The id of the pressed element. */
  element: string
  x: number
  y: number
  time: number
}

/** Reads where and when a finger or a pointer has pressed. Returns undefined for a press by a key or a screen reader. */
const readPress = (element: string, event: GestureResponderEvent | undefined): Press | undefined => {
  const native = (event?.nativeEvent ?? {}) as NativePress
  const x = native.clientX ?? native.pageX
  const y = native.clientY ?? native.pageY
  // Not the time at which the app hears of it: an app that is busy with the first press hears late of the second one.
  const time = native.timestamp ?? native.timeStamp
  if (native.detail === 0 || x === undefined || y === undefined || time === undefined) return undefined
  return { element, x, y, time }
}

/** The last press that wasn't ignored. */
let lastPress: Press | undefined

/** Whether this is the second half of a double press, and hits what the first one has brought under the finger. */
const isStray = (press: Press) =>
  lastPress !== undefined &&
  press.element !== lastPress.element &&
  press.time - lastPress.time < SECOND_PRESS_MS &&
  Math.hypot(press.x - lastPress.x, press.y - lastPress.y) <= SAME_PLACE

/**
 * Makes an element ignore a press that was meant for another one: people press twice, and the first press has brought this
 * element to where the other one was. A second press on the same element counts, as for a "+". An element stays the same as
 * long as React keeps it, so one that gets another meaning needs another `key`.
 */
export const useStrayPressGuard = (onPress: PressableProps['onPress']) => {
  const element = useId()
  if (!onPress) return onPress
  return (event: GestureResponderEvent) => {
    const press = readPress(element, event)
    if (press) {
      // An ignored press begins no other half second. Otherwise whoever goes on pressing would never get through.
      if (isStray(press)) return
      lastPress = press
    }
    onPress(event)
  }
}
