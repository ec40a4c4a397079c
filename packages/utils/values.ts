export const isUndefined = (value: unknown): value is undefined => value === undefined

/** True for null, undefined, "", [] and {}, but also for objects whose content isn't in fields, such as a `Date` or a `Map`. */
export const isEmpty = (value: unknown) =>
  value == null || value === '' || (typeof value === 'object' && !Object.keys(value).length)

/** True for objects with fields. Lists, dates, files and other objects of built-in classes aren't records. */
export const isRecord = (value: unknown): value is Record<string, any> =>
  Object.prototype.toString.call(value) === '[object Object]'

/** Whether a value is a record with at least one field. */
export const hasFields = (value: unknown) => isRecord(value) && !isEmpty(value)

/**
 * A deep copy of records and lists, with other keys. Other values, such as dates and functions, aren't copied: the copy refers
 * to the same ones.
 */
export const mapKeysDeep = (value: unknown, rename: (key: string) => string): unknown => {
  if (Array.isArray(value)) return value.map(item => mapKeysDeep(item, rename))
  if (!isRecord(value)) return value
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [rename(key), mapKeysDeep(inner, rename)]),
  )
}

/** A deep copy of records and lists. */
export const cloneDeep = <Value>(value: Value) => mapKeysDeep(value, key => key) as Value

const isContainer = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || isRecord(value)

/**
 * Compares the content of records and lists at every depth. All other values, such as dates, are equal only if they are the
 * same object. A field that is undefined counts as missing: `{ a: undefined }` equals `{}`.
 */
export const isDeepEqual = (first: unknown, second: unknown): boolean => {
  if (Object.is(first, second)) return true
  if (!isContainer(first) || !isContainer(second)) return false
  if (Array.isArray(first) !== Array.isArray(second)) return false
  if (Array.isArray(first) && first.length !== second.length) return false
  return Object.keys({ ...first, ...second }).every(key => isDeepEqual(first[key], second[key]))
}
