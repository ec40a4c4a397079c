import { messages } from '@zelto/translations/messages'
import { formatDateHeading } from '@zelto/utils/dates'
import { parseDayKey, differenceInCalendarDays } from '@zelto/utils/days'
import { intlFormatMessage } from '@zelto/utils/messages'

export const LONG_DATE_FORMAT = 'EEEE, MMM d, yyyy'

/** By the number of days that have passed. */
const NEAR_DAYS = [messages.today, messages.yesterday]

/** Returns "Today" or "Yesterday", or undefined for any other day. */
export const nearDayName = (day: Date, today: number) => {
  const name = NEAR_DAYS[differenceInCalendarDays(today, day)]
  return name && intlFormatMessage(name)
}

/** Returns the title of a day ("2024-05-01"): "Today", "Yesterday" or "Wednesday, May 1, 2024". */
export const formatDateTitle = (key: string, language = 'en', today = Date.now()) => {
  const day = parseDayKey(key)
  return nearDayName(day, today) ?? formatDateHeading(day, LONG_DATE_FORMAT, language)
}
