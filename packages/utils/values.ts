export const isUndefined = (value: unknown): value is undefined => value === undefined

/** True for null, undefined, "", [] and {}. */
export const isEmpty = (value: unknown) =>
  value == null || value === '' || (typeof value === 'object' && !Object.keys(value).length)

/** Whether something is a record: neither a list nor a single value such as a date or a file. */
export const isRecord = (value: unknown): value is Record<string, any> =>
  Object.prototype.toString.call(value) === '[object Object]'

/** Whether something is a record that has any fields. */
export const hasFields = (value: unknown) => isRecord(value) && !isEmpty(value)

/** A copy of records and lists at every depth. What is neither, such as a date or a function, is shared. */
export const copyWithKeys = (value: unknown, rename: (key: string) => string): unknown => {
  if (Array.isArray(value)) return value.map(item => copyWithKeys(item, rename))
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [rename(key), copyWithKeys(inner, rename)]),
  )
}

export const cloneDeep = <Value>(value: Value) => copyWithKeys(value, key => key) as Value

const isContainer = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || isRecord(value)

/**
 * Whether two values have the same content: records and lists at every depth, and all else by itself. A field without a
 * value counts as absent.
 */
export const isSame = (first: unknown, second: unknown): boolean => {
  if (Object.is(first, second)) return true
  if (!isContainer(first) || !isContainer(second)) return false
  if (Array.isArray(first) !== Array.isArray(second) || first.length !== second.length) return false
  return Object.keys({ ...first, ...second }).every(key => isSame(first[key], second[key]))
}
