export interface DateBounds {
  minimumDate?: Date
  maximumDate?: Date
}

/** What is chosen in each step: only the day of `date` counts, and only hour and minute of `time`. */
interface Picked {
  date?: Date
  time?: Date
}

/** When clocks go back, an hour comes twice: the one meant is that with the base's offset from UTC. */
const withOffsetOf = (base: Date, date: Date) => {
  const other = new Date(date.getTime() + (base.getTimezoneOffset() - date.getTimezoneOffset()) * 60_000)
  return other.getHours() === date.getHours() && other.getMinutes() === date.getMinutes() ? other : date
}

/** The base date with what was picked in its place, and without seconds; or the bound that it would exceed. */
export const pendingDate = (
  base: Date,
  { date: day = base, time = base }: Picked,
  { minimumDate, maximumDate }: DateBounds,
) => {
  const first = new Date(day.getFullYear(), day.getMonth(), day.getDate(), time.getHours(), time.getMinutes())
  const meant = withOffsetOf(base, first)
  // The second of the two hours may still be to come.
  const pending = maximumDate && meant > maximumDate ? first : meant
  if (maximumDate && pending > maximumDate) return new Date(maximumDate)
  if (minimumDate && pending < minimumDate) return new Date(minimumDate)
  return pending
}
