import { useThrottledCallback } from './useThrottledCallback'

/** A second press within this time belongs to the first one. */
export const DOUBLE_PRESS_MS = 1000

/** Ignores further presses within a second, such as the second one of a double press. */
export const useSinglePress = <Args extends unknown[]>(action: (...args: Args) => void) =>
  useThrottledCallback(action, DOUBLE_PRESS_MS, { trailing: false })
