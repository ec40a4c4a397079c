/**
 * The order of day and month in Spanish, for each pattern of date-fns that Spanish texts use. The month is always a word:
 * a form takes 3/4 for March 4 in both languages, but Spanish readers would take it for April 3.
 */
const SPANISH_PATTERNS: Partial<Record<string, string>> = {
  'EEEE, MMM d, yyyy': "EEEE, d 'de' MMMM 'de' yyyy",
  'EEEE, MMMM d': "EEEE, d 'de' MMMM",
  'MMMM d, yyyy': "d 'de' MMMM 'de' yyyy",
  'MMM do, y': "d 'de' MMMM 'de' y",
  'MMM do': "d 'de' MMM",
  'MMM d': 'd MMM',
  'MMM d, yyyy': 'd MMM yyyy',
  'MMM d, yyyy — h:mm a': 'd MMM yyyy — h:mm a',
  'M/d/yyyy h:mm a': 'd MMM yyyy h:mm a',
  "MMM ''yy": 'MMM yyyy',
  'M/d': 'd MMM',
  'MM/dd': 'd MMM',
  do: 'd',
}

/** The Spanish form of a date pattern. A pattern that isn't in the table, such as "EEEE", stays as it is. */
export const spanishPattern = (pattern: string) => SPANISH_PATTERNS[pattern] ?? pattern
