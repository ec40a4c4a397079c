import type { FormatRelativeToken, Locale } from 'date-fns'
import { formatRelative } from 'date-fns/formatRelative'
import { enUS } from 'date-fns/locale/en-US'
import { es } from 'date-fns/locale/es'
import { parseDayKey } from './days'
import { capitalize, toTitleCase } from './texts'

/** How days are written relative to today, as patterns of date-fns. */
export const CALENDAR_FORMATTING: Record<FormatRelativeToken, string> = {
  yesterday: "'Yesterday'",
  today: "'Today'",
  tomorrow: "'Tomorrow'",
  lastWeek: "'last' EEEE",
  nextWeek: 'EEEE',
  other: 'MM/dd/yyyy',
}

/** The English locale for `formatRelative` of date-fns, with these patterns. */
export const LOCALE: Locale = { ...enUS, formatRelative: token => CALENDAR_FORMATTING[token] }

const SPANISH_FORMATTING: typeof CALENDAR_FORMATTING = {
  yesterday: "'ayer'",
  today: "'hoy'",
  tomorrow: "'mañana'",
  lastWeek: "EEEE 'pasado'",
  nextWeek: 'EEEE',
  other: 'd MMM yyyy',
}
const SPANISH: Locale = { ...es, formatRelative: token => SPANISH_FORMATTING[token] }

/**
 * A day as people say it: "Today", "Last Monday", "03/02/2026". The `key` is that of `dayKey`, such as "2026-03-02"; without
 * one, the text is "".
 */
export const formatCalendarDay = (key: string | null | undefined, language: string, now = new Date()) => {
  if (!key) return ''
  const isSpanish = language === 'es'
  const text = formatRelative(parseDayKey(key), now, { locale: isSpanish ? SPANISH : LOCALE })
  return isSpanish ? capitalize(text) : toTitleCase(text)
}
