import { useForceUpdate } from './useForceUpdate'
import { useInterval } from './useInterval'

const MINUTE_MS = 60_000

/** Renders the component again each minute, for a text that says how long ago something was. */
export const useEachMinute = () => useInterval(useForceUpdate(), MINUTE_MS)
