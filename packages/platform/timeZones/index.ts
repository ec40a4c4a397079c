export interface TimeZone {
  /** "America/Denver" */
  name: string
  /** "-07:00" */
  offset: string
  /** "MST", or a text like "-03" for a zone that has none. */
  abbreviation: string
}

/** All time zones as they are at this moment. `Intl` won't do: phones have no list of their names. */
export const readTimeZones = async (): Promise<TimeZone[]> => {
  const { default: moment } = await import('moment-timezone/builds/moment-timezone-with-data-10-year-range')
  const now = moment()
  return moment.tz.names().map(name => {
    const there = now.clone().tz(name)
    return { name, offset: there.format('Z'), abbreviation: there.format('z') }
  })
}
