import { isRecord, isSame } from '@zelto/utils/values'
import { toText } from './startingValues'

/** The server keeps "3" as 3, "true" as true, and null or an empty list where nothing was answered. */
const comparable = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.length ? value.map(comparable) : undefined
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, comparable(inner)]))
  return value === '' || value === null ? undefined : toText(value)
}

/** Whether two answers say the same, in the words of a form or in those of the server. */
export const isAlike = (first: unknown, second: unknown) => isSame(comparable(first), comparable(second))

type Row = Record<string, unknown>

const rowsOf = (answer: unknown): Row[] => (Array.isArray(answer) ? answer.filter(isRecord) : [])

/** Whether one of the rows says all that this one does. What is empty says nothing. */
const isIn = (rows: Row[], row: Row) =>
  rows.some(each =>
    Object.entries(row).every(([key, value]) => isAlike(value, undefined) || isAlike(value, each[key])),
  )

/**
 * What becomes of an answer that was typed when the server had `before`, if another device has `stored` another one since.
 * That one holds. Only the rows that were added to a list join it: no medicine gets lost, wherever it was entered.
 */
export const settleAnswer = (typed: unknown, before: unknown, stored: unknown) => {
  const storedRows = rowsOf(stored)
  const known = [...rowsOf(before), ...storedRows]
  const added = rowsOf(typed).filter(row => !isIn(known, row))
  return added.length ? [...storedRows.filter(row => !isIn(added, row)), ...added] : stored
}
