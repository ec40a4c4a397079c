import { isRecord, isSame } from '@zelto/utils/values'
import { get } from 'react-hook-form'
import { toText, type Values } from './startingValues'

/**
 * The server keeps "3 " as 3, "true" as true, and null or an empty list where nothing was answered. What is empty says
 * nothing, nor does a row in which all is empty.
 */
const comparable = (value: unknown): unknown => {
  if (Array.isArray(value)) {
    const said = value.map(comparable).filter(each => each !== undefined)
    return said.length ? said : undefined
  }
  if (isRecord(value)) {
    const said = Object.entries(value)
      .map(([key, inner]) => [key, comparable(inner)] as const)
      .filter(([, inner]) => inner !== undefined)
    return said.length ? Object.fromEntries(said) : undefined
  }
  const text = toText(value)
  return (typeof text === 'string' ? text.trim() || undefined : text) ?? undefined
}

/** Whether two answers say the same, in the words of a form or in those of the server. */
export const isAlike = (first: unknown, second: unknown) => isSame(comparable(first), comparable(second))

/**
 * The fields that another device has changed: what is `stored` is nothing that the server `had` as far as this one knows.
 * Of a field that is only the form's own, the server says nothing.
 */
export const changedElsewhere = (fields: readonly string[], had: readonly Values[], stored: Values) =>
  fields.filter(field => {
    const answer: unknown = get(stored, field)
    return answer !== undefined && !had.some(each => isAlike(answer, get(each, field)))
  })

type Row = Record<string, unknown>

const rowsOf = (answer: unknown): Row[] => (Array.isArray(answer) ? answer.filter(isRecord) : [])

/** Whether one of the rows says all that this one does. */
const isIn = (rows: Row[], row: Row) =>
  rows.some(each =>
    Object.entries(row).every(([key, value]) => isAlike(value, undefined) || isAlike(value, each[key])),
  )

/**
 * What becomes of an answer that was typed when the server had `before`, if another device has `stored` another one since.
 * That one holds. Only in a list of records both count: the rows that were added or removed here are so there, too. No
 * medicine gets lost, wherever it was entered, and none is there twice because its dosage was changed.
 */
export const settleAnswer = (typed: unknown, before: unknown, stored: unknown) => {
  if (!Array.isArray(typed)) return stored
  const [own, had, now] = [typed, before, stored].map(rowsOf) as [Row[], Row[], Row[]]
  const added = own.filter(row => !isIn([...had, ...now], row))
  const removed = had.filter(row => !own.some(each => isIn([row], each)))
  const left = now.filter(row => !isIn([...added, ...removed], row))
  return added.length || left.length < now.length ? [...left, ...added] : stored
}
