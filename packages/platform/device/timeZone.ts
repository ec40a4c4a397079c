/**
 * Takes the zone from the resolved options of the default date format.
 */
export const getTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
