export type SortDirection = 'asc' | 'desc'

/** For each direction, a function that compares two values as `Array.sort` needs it. */
export type Comparators<Value> = Record<SortDirection, (one: Value, other: Value) => number>

/** Makes the comparators for both directions. Missing values come last in either. */
const comparators = <Value>(compare: (one: Value, other: Value) => number) => {
  const inDirection = (sign: number) => (one?: Value | null, other?: Value | null) => {
    const isMissing = [one, other].map(value => value == null || Number.isNaN(value))
    return isMissing[0] || isMissing[1]
      ? Number(isMissing[0]) - Number(isMissing[1])
      : sign * compare(one!, other!)
  }
  return { asc: inDirection(1), desc: inDirection(-1) }
}

/** False before true. */
export const boolComparators = comparators<boolean>((one, other) => Number(one) - Number(other))

export const numberComparators = comparators<number>((one, other) => one - other)

/** In the order of a dictionary, whatever the case. */
export const stringComparators = comparators<string>((one, other) => one.localeCompare(other))
