const option = (value: string, key: string, defaultMessage: string) => ({
  value,
  label: { id: `patientLabResults.yearOptionMessages.${key}`, defaultMessage },
})

/** The periods for which staff can load lab results. Each value is a number of years, and "0" stands for all results. */
export const yearOptions = [
  option('1', 'oneYear', 'Last year'),
  option('2', 'twoYears', 'Last 2 years'),
  option('5', 'fiveYears', 'Last 5 years'),
  option('0', 'allTime', 'All time'),
]

export const DEFAULT_ISSUED_SINCE = '2'

/** Returns the start of today's date that many years ago, or undefined for "0", which stands for all results. */
export const buildDateSinceToday = (years: string) => {
  const count = Number.parseInt(years, 10)
  if (!count) return undefined
  const now = new Date()
  return new Date(now.getFullYear() - count, now.getMonth(), now.getDate())
}

/** Returns the same as a text for the back end: "2024-03-01T08:00:00.000Z". */
export const getIssuedDate = (years: string) => buildDateSinceToday(years)?.toISOString()
