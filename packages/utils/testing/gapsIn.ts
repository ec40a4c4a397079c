import { isEmpty } from '../values'

type Path = (string | number)[]

const entriesOf = (value: unknown): [string | number, unknown][] => {
  if (Array.isArray(value)) return value.map((item, index) => [index, item])
  return typeof value === 'object' && value ? Object.entries(value) : []
}

const pathsIn = (value: unknown): Path[] =>
  entriesOf(value).flatMap(([key, inner]) => [[key], ...pathsIn(inner).map(path => [key, ...path])])

/** All texts in a record or a list, at every depth. */
export const textsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : entriesOf(value).flatMap(([, inner]) => textsIn(inner))

/** The paths of all fields that have a value. Of several items in a list, each field counts only once. */
const fieldsIn = (answer: unknown) => {
  const seen = new Set<string>()
  return pathsIn(answer).filter(path => {
    const name = path.map(key => (typeof key === 'number' ? '' : key)).join('.')
    const value = path.reduce<any>((inner, key) => inner[key], answer)
    const isNew = typeof path.at(-1) === 'string' && !seen.has(name) && !isEmpty(value)
    if (isNew) seen.add(name)
    return isNew
  })
}

const withNull = (value: any, [key, ...rest]: Path): any => {
  if (key === undefined) return null
  const copy = Array.isArray(value) ? [...value] : { ...value }
  copy[key] = withNull(value[key], rest)
  return copy
}

/**
 * Copies of a server's response, each with null in place of another field or list item (`broken`). A test can then check that
 * the app still shows all texts of `left`: a gap may take away only itself or, within a list, the item that contains it.
 *
 * - `areItemsAlike`: for large responses, breaks each field in only one item of a list.
 * - `records`: matches the names of records that a gap may take away as a whole, although they aren't in a list.
 */
export const gapsIn = (
  answer: unknown,
  { areItemsAlike = false, records }: { areItemsAlike?: boolean; records?: RegExp } = {},
) =>
  (areItemsAlike ? fieldsIn(answer) : pathsIn(answer)).map(path => {
    const record = path.findIndex(key => records?.test(String(key)))
    const item = record < 0 ? path.findLastIndex(key => typeof key === 'number') : record
    return {
      path: path.join('.'),
      broken: withNull(answer, path),
      left: new Set(textsIn(withNull(answer, item < 0 ? path : path.slice(0, item + 1)))),
    }
  })
