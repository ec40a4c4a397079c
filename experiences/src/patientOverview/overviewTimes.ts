import { parseTime } from '@zelto/utils/parseTime'
import { startCase } from '@zelto/utils/texts'
import { formatDistanceToNow } from '@zelto/utils/timeDistances'

type Text = string | null | undefined

/** "3 Days Ago"; "Never" without a time. One that can't be read stands as it came. */
export const distanceText = (text: Text) =>
  text ? startCase(formatDistanceToNow(parseTime(text), { addSuffix: true })) || text : 'Never'

const RECENT_MS = 72 * 3_600_000

export const isRecent = (text: Text) => Date.now() - +parseTime(text) <= RECENT_MS

/** One that can't be read is the earliest. */
const timeOf = (text: Text) => +parseTime(text) || 0

export const latestOf = (texts: Text[]) =>
  texts.reduce((latest, text) => (!latest || timeOf(text) > timeOf(latest) ? text : latest), undefined)
