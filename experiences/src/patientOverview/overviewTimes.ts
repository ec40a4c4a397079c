import { parseTime } from '@zelto/utils/parseTime'
import { startCase } from '@zelto/utils/texts'
import { formatDistanceToNow } from '@zelto/utils/timeDistances'

type OptionalText = string | null | undefined

/** Returns "3 Days Ago", or "Never" without a time. A text that isn't a time is returned unchanged. */
export const formatTimeAgo = (time: OptionalText) => {
  if (!time) return 'Never'
  const date = parseTime(time)
  if (Number.isNaN(+date)) return time
  return startCase(formatDistanceToNow(date, { addSuffix: true }))
}

const THREE_DAYS_MS = 72 * 3_600_000

/** Whether a time is at most three days ago. False for a text that isn't a time. */
export const isWithinThreeDays = (time: OptionalText) => Date.now() - +parseTime(time) <= THREE_DAYS_MS

/** Returns 0 for a text that isn't a time, so that every real time is later. */
const toTimestamp = (time: OptionalText) => +parseTime(time) || 0

/** Returns the latest of several times, or undefined if there are none. */
export const findLatest = (times: OptionalText[]) =>
  times.reduce(
    (latest, time) => (!latest || toTimestamp(time) > toTimestamp(latest) ? time : latest),
    undefined,
  )
