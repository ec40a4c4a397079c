import { useThrottledCallback } from './useThrottledCallback'

const PRESS_MS = 1000

/** Ignores further presses within a second, such as the second one of a double press. */
export const useSinglePress = <Args extends unknown[]>(action: (...args: Args) => void) =>
  useThrottledCallback(action, PRESS_MS, { trailing: false })
