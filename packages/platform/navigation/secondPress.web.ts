import { whatIsOnTop } from './shell'

const DOUBLE_PRESS_MS = 400

/** The second half of a double press does nothing if the first has brought something else under the pointer. */
export const ignoreSecondPress = () => {
  let first = { time: 0, top: '' }
  const hear = (event: MouseEvent) => {
    const top = whatIsOnTop()
    // `detail` counts the presses at one place.
    const isSecond = event.detail > 1 && event.timeStamp - first.time < DOUBLE_PRESS_MS
    if (!isSecond) first = { time: event.timeStamp, top }
    else if (top !== first.top) {
      event.preventDefault()
      event.stopPropagation()
    }
  }
  addEventListener('click', hear, true)
  return () => removeEventListener('click', hear, true)
}
