/*
 * Writes the day and the hour of a time in the given language, in the server's own time zone.
 */
import type { Language } from '../language'

export const writeDay = (language: Language, time: Date) =>
  time.toLocaleDateString(language, { weekday: 'long', month: 'long', day: 'numeric' })

export const writeHour = (language: Language, time: Date) =>
  time.toLocaleTimeString(language, { hour: 'numeric', minute: '2-digit', timeZoneName: 'short' })
