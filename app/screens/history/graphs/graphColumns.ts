import { type DatedPoint } from './graphDomain'

/** What the series of a graph have for one date: undefined where one of them has nothing. */
export interface GraphColumn {
  date: Date
  values: (number | undefined)[]
}

/** Brings together the points of the same date, in the order of the dates. */
export const graphColumns = (lists: (DatedPoint[] | null | undefined)[]) => {
  const columns = new Map<number, GraphColumn>()
  lists.forEach((points, index) =>
    points?.forEach(({ dt, val }) => {
      const column = columns.get(+dt) ?? { date: dt, values: lists.map(() => undefined) }
      column.values[index] = val
      columns.set(+dt, column)
    }),
  )
  return [...columns.values()].sort((a, b) => +a.date - +b.date)
}

/** A pressure without its other half is left out. */
export const pairBloodPressure = (lists: Parameters<typeof graphColumns>[0]) =>
  graphColumns(lists).filter(({ values }) => !values.includes(undefined))
