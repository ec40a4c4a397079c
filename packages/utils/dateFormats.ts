/**
 * Patterns for the date functions of `dates.ts`. The two with `SERVER` in their names aren't: the back end sends them to say
 * which format its dates have, and date-fns would read them otherwise.
 */
export const dateFormats = {
  DATE_FORMAT: 'yyyy-MM-dd',
  DATE_FORMAT_SERVER: 'YYYY-MM-DD',
  MONTH_FORMAT: 'yyyy-M',
  MONTH_FORMAT_SERVER: 'YYYY-M',
  TIME_FORMAT: 'h:mm a',
  DATE_TIME_FORMAT: 'MMM d, yyyy — h:mm a',
  SHORT_DATE_FORMAT: 'MMM d, yyyy',
  SHORT_DATE_TIME: 'M/d/yyyy h:mm a',
  MONTH_AND_DAY_ORDINAL_FORMAT: 'MMM do',
  MONTH_DAY_AND_YEAR_FORMAT: 'MMM do, y',
  FULL_DATE_TIME_STAMP: "yyyy-MM-dd'T'HH:mm:ssxxx",
}

export const {
  DATE_FORMAT,
  DATE_FORMAT_SERVER,
  MONTH_FORMAT,
  MONTH_FORMAT_SERVER,
  TIME_FORMAT,
  DATE_TIME_FORMAT,
  SHORT_DATE_FORMAT,
  SHORT_DATE_TIME,
  MONTH_AND_DAY_ORDINAL_FORMAT,
  MONTH_DAY_AND_YEAR_FORMAT,
  FULL_DATE_TIME_STAMP,
} = dateFormats
