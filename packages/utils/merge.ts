import { isDeepEqual } from './values'

// Merges what a person edits here with what another device, or another person, has changed meanwhile.

/** The versions of one value, such as a form or one of its fields. */
export interface Versions<Value> {
  /** The stored value when this device last loaded or saved it. */
  base: Value
  /** The value on this device, with the person's changes. */
  mine: Value
  /** The stored value now. */
  theirs: Value
  /** Values that this device has sent since `base` without getting a response. Each of them may have been stored. */
  sent?: readonly Value[]
}

/**
 * Who has changed a value since `base`:
 *
 * | result   | when                                                          |
 * | -------- | ------------------------------------------------------------- |
 * | `nobody` | `mine` and `theirs` are the same, whoever changed them        |
 * | `me`     | `theirs` is still `base`, or a value that this device has sent |
 * | `them`   | `mine` is still `base`                                        |
 * | `both`   | otherwise                                                     |
 *
 * Pass `isSameValue` for values that are stored in another form than they are typed, such as without blanks.
 */
export const changedBy = <Value>(
  { base, mine, theirs, sent = [] }: Versions<Value>,
  isSameValue: (first: Value, second: Value) => boolean = isDeepEqual,
) => {
  if (isSameValue(mine, theirs)) return 'nobody'
  if ([base, ...sent].some(ownValue => isSameValue(theirs, ownValue))) return 'me'
  return isSameValue(mine, base) ? 'them' : 'both'
}

/** The versions of a part of a value, such as one field of a form. */
export const versionsOf = <Whole, Part>(
  { base, mine, theirs, sent }: Versions<Whole>,
  read: (whole: Whole) => Part,
): Versions<Part> => ({ base: read(base), mine: read(mine), theirs: read(theirs), sent: sent?.map(read) })

/** Merges the versions of a value. If both sides have changed it, `mine` wins. */
export const mergeVersions = <Value>(versions: Versions<Value>) =>
  changedBy(versions) === 'them' ? versions.theirs : versions.mine

/**
 * Merges a form field by field, each as `mergeVersions` does. Fields that belong together, such as the lines of an address,
 * would be mixed from both sides: put them into one field that contains a record.
 */
export const mergeFields = <Values extends object>(versions: Versions<Values>) => {
  const fields = Object.keys({ ...versions.theirs, ...versions.mine }) as (keyof Values)[]
  return Object.fromEntries(
    fields.map(field => [field, mergeVersions(versionsOf(versions, values => values[field]))]),
  ) as Values
}
