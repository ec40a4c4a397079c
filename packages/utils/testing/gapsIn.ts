import { isEmpty } from '../values'

type Path = (string | number)[]

const entriesOf = (value: unknown): [string | number, unknown][] => {
  if (Array.isArray(value)) return value.map((item, index) => [index, item])
  return typeof value === 'object' && value ? Object.entries(value) : []
}

const pathsIn = (value: unknown): Path[] =>
  entriesOf(value).flatMap(([key, inner]) => [[key], ...pathsIn(inner).map(path => [key, ...path])])

export const textsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : entriesOf(value).flatMap(([, inner]) => textsIn(inner))

/** Of all items of a list, each field once, where it has a value. */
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
 * An answer with null in place of each of its fields and items, one at a time, and the texts that have to be left: a gap
 * takes away only itself or, within a list, the record that it stands in. Of a large answer, `areItemsAlike` tries each field
 * of the items only once. `records` matches the names of others that make no sense with a gap.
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
