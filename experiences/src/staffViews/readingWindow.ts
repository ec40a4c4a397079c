import { formatDate } from '@zelto/utils/dates'
import { endOfDay, startOfDay } from '@zelto/utils/days'

const FORMAT = 'yyyy-MM-dd HH:mm:ss'

/** From the beginning of a day to the end of today, for queries about readings. */
export const readingWindow = (firstDay: (now: Date) => Date) => {
  const now = new Date()
  return { start: formatDate(startOfDay(firstDay(now)), FORMAT), end: formatDate(endOfDay(now), FORMAT) }
}
