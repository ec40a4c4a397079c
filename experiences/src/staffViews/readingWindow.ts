import { formatDate } from '@zelto/utils/dates'
import { endOfDay, startOfDay } from '@zelto/utils/days'

const TIME_FORMAT = 'yyyy-MM-dd HH:mm:ss'

/**
 * Returns the first and the last moment of a period, for GraphQL queries about readings. The period begins with the day that
 * `firstDay` returns, and ends today.
 */
export const readingWindow = (firstDay: (now: Date) => Date) => {
  const now = new Date()
  return {
    start: formatDate(startOfDay(firstDay(now)), TIME_FORMAT),
    end: formatDate(endOfDay(now), TIME_FORMAT),
  }
}
