import { formatDate } from '@zelto/utils/dates'
import { differenceInCalendarDays } from '@zelto/utils/days'
import { parseTime } from '@zelto/utils/parseTime'

/**
 * The pattern of date-fns for a day that is this many days after today. Later days only occur if the device's clock is behind. All
 * texts of this package are English.
 */
const patternFor = (days: number) => {
  if (days === 0) return "'Today at' p"
  if (days === -1) return "'Yesterday at' p"
  if (days === 1) return "'Tomorrow at' p"
  if (days > -7 && days < 0) return "'Last' eeee 'at' p"
  if (days > 0 && days < 7) return "eeee 'at' p"
  return "iii PP 'at' p"
}

/** When a message was sent, such as "Yesterday at 3:30 PM". */
export const relativeTime = (sentOn: string, now: Date) => {
  const date = parseTime(sentOn)
  return formatDate(date, patternFor(differenceInCalendarDays(date, now)))
}
