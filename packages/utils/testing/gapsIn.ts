type Path = (string | number)[]

const entriesOf = (value: unknown): [string | number, unknown][] => {
  if (Array.isArray(value)) return value.map((item, index) => [index, item])
  return typeof value === 'object' && value ? Object.entries(value) : []
}

const pathsIn = (value: unknown): Path[] =>
  entriesOf(value).flatMap(([key, inner]) => [[key], ...pathsIn(inner).map(path => [key, ...path])])

const textsIn = (value: unknown): string[] =>
  typeof value === 'string' ? [value] : entriesOf(value).flatMap(([, inner]) => textsIn(inner))

const withNull = (value: any, [key, ...rest]: Path): any => {
  if (key === undefined) return null
  const copy = Array.isArray(value) ? [...value] : { ...value }
  copy[key] = withNull(value[key], rest)
  return copy
}

/**
 * An answer with null in place of each of its fields and items, one at a time, and the texts that have to be left: a gap
 * takes away only itself or, within a list, the record that it stands in.
 */
export const gapsIn = (answer: unknown) =>
  pathsIn(answer).map(path => {
    const item = path.findLastIndex(key => typeof key === 'number')
    return {
      path: path.join('.'),
      broken: withNull(answer, path),
      left: textsIn(withNull(answer, item < 0 ? path : path.slice(0, item + 1))),
    }
  })
