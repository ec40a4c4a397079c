export interface DateBounds {
  minimumDate?: Date
  maximumDate?: Date
}

/** What the person has picked: only the day of `date` is used, and only the hour and minute of `time`. Both are optional. */
interface Picked {
  date?: Date
  time?: Date
}

/**
 * When clocks go back, an hour is repeated: 1:30 comes twice on that day, with different offsets from UTC. Of these two moments,
 * returns the one with the same offset as `base`. All other dates are returned unchanged.
 */
const withOffsetOf = (base: Date, date: Date) => {
  const offsetMinutes = base.getTimezoneOffset() - date.getTimezoneOffset()
  const shifted = new Date(date.getTime() + offsetMinutes * 60_000)
  const showsSameTime = shifted.getHours() === date.getHours() && shifted.getMinutes() === date.getMinutes()
  return showsSameTime ? shifted : date
}

/**
 * Returns the `base` date with the day or the time that the person has picked instead, and without seconds. A date beyond one of
 * the bounds becomes that bound.
 */
export const changeDate = (
  base: Date,
  { date: day = base, time = base }: Picked,
  { minimumDate, maximumDate }: DateBounds,
) => {
  // If this time comes twice on that day, `new Date` returns the earlier one.
  const earlier = new Date(
    day.getFullYear(),
    day.getMonth(),
    day.getDate(),
    time.getHours(),
    time.getMinutes(),
  )
  const preferred = withOffsetOf(base, earlier)
  // The later one may still be in the future, and so beyond the maximum, while the earlier one is allowed.
  const changed = maximumDate && preferred > maximumDate ? earlier : preferred

  if (maximumDate && changed > maximumDate) return new Date(maximumDate)
  if (minimumDate && changed < minimumDate) return new Date(minimumDate)
  return changed
}
