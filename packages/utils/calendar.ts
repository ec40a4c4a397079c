import type { FormatRelativeToken, Locale } from 'date-fns'
import { enUS } from 'date-fns/locale/en-US'

/** How a day near today is written, as patterns of date-fns. */
export const CALENDAR_FORMATTING: Record<FormatRelativeToken, string> = {
  yesterday: "'Yesterday'",
  today: "'Today'",
  tomorrow: "'Tomorrow'",
  lastWeek: "'last' EEEE",
  nextWeek: 'EEEE',
  other: 'MM/dd/yyyy',
}

/** For `formatRelative` of date-fns. */
export const LOCALE: Locale = { ...enUS, formatRelative: token => CALENDAR_FORMATTING[token] }
