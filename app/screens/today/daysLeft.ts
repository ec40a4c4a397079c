import { messages } from '@zelto/translations/messages'
import { formatDate, parseDate } from '@zelto/utils/dates'

const HOUR_MS = 3_600_000

/** The message that says when a goal ends; undefined once it has ended. A goal without an end date ends today. */
export const daysLeft = (endDate: string | null | undefined, now = new Date()) => {
  const end = endDate ? parseDate(endDate, 'yyyy-MM-dd', now) : now
  const hours = Math.trunc((end.getTime() - now.getTime()) / HOUR_MS)
  const days = Math.ceil(hours / 24)
  if (days > 0)
    return { message: messages.goalDaysLeft, values: { date: formatDate(end, 'MMM do'), days: String(days) } }
  return days < 0 ? undefined : messages.goalEndsToday
}
