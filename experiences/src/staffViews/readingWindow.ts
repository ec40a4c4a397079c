import { formatDate } from '@zelto/utils/dates'
import { addDays, endOfDay, startOfDay } from '@zelto/utils/days'

const TIME_FORMAT = 'yyyy-MM-dd HH:mm:ss'

/**
 * Returns the first and the last moment of a period, for GraphQL queries about readings. The period begins with the day that
 * `firstDay` returns. It ends tomorrow, because the back end compares it with the patient's local time: in the evening of
 * staff in Los Angeles, a patient in New York already has the next day.
 */
export const readingWindow = (firstDay: (now: Date) => Date) => {
  const now = new Date()
  return {
    start: formatDate(startOfDay(firstDay(now)), TIME_FORMAT),
    end: formatDate(endOfDay(addDays(now, 1)), TIME_FORMAT),
  }
}
