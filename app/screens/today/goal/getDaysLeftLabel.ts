import { messages } from '@zelto/translations/messages'
import { MONTH_AND_DAY_ORDINAL_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { parseDayKey, differenceInCalendarDays } from '@zelto/utils/days'

const SPANISH_DATE = "d 'de' MMMM"

/**
 * Returns the message that says when a goal ends, or undefined after its last day. A goal without an end date counts as ending
 * today.
 */
export const getDaysLeftLabel = (endDate: string | null | undefined, language: string, now = new Date()) => {
  const end = endDate ? parseDayKey(endDate) : now
  const days = differenceInCalendarDays(end, now)
  if (days < 0) return undefined
  if (!days) return messages.goalEndsToday
  const date = formatDate(end, language === 'es' ? SPANISH_DATE : MONTH_AND_DAY_ORDINAL_FORMAT, language)
  return { message: messages.goalDaysLeft, values: { date, days } }
}
