import { useThrottledCallback } from '@zelto/ui-kit/hooks/useThrottledCallback'

const PRESS_MS = 1000

/** Ignores further presses within a second. */
export const useSinglePress = (action: () => void) =>
  useThrottledCallback(action, PRESS_MS, { trailing: false })
