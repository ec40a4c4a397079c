export type SortDirection = 'asc' | 'desc'

/** The order of two values, in each direction. */
export type Comparators<Value> = Record<SortDirection, (one: Value, other: Value) => number>

/** Missing values stand last in both directions. */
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
