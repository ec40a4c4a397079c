const option = (value: string, key: string, defaultMessage: string) => ({
  value,
  label: { id: `patientLabResults.yearOptionMessages.${key}`, defaultMessage },
})

/** How far back the results go. The values are years. */
export const yearOptions = [
  option('1', 'oneYear', 'Last year'),
  option('2', 'twoYears', 'Last 2 years'),
  option('5', 'fiveYears', 'Last 5 years'),
  option('0', 'allTime', 'All time'),
]

export const DEFAULT_ISSUED_SINCE = '2'

/** The start of this day so many years ago. Nothing for 0, which is all time. */
export const buildDateSinceToday = (years: string) => {
  const count = Number.parseInt(years, 10)
  if (!count) return undefined
  const now = new Date()
  return new Date(now.getFullYear() - count, now.getMonth(), now.getDate())
}

export const getIssuedDate = (years: string) => buildDateSinceToday(years)?.toISOString()
