import { isSame } from './values'

/** The versions of one thing that another device or another person may change, too, while somebody edits it here. */
export interface Versions<Value> {
  /** What was stored when this device last heard of it. */
  base: Value
  /** What stands here. */
  mine: Value
  /** What is stored now. */
  theirs: Value
  /** What this device has sent since `base` without getting an answer. Each of these may have been stored. */
  sent?: readonly Value[]
}

/**
 * Who has changed a thing since `base`. `isSameValue` says when two versions mean the same, for those that are stored in
 * other words than they are typed.
 *
 * | answer   | when                                                   |
 * | -------- | ------------------------------------------------------ |
 * | `nobody` | `mine` and `theirs` are the same, whoever changed them |
 * | `me`     | `theirs` is still `base`, or what was sent from here   |
 * | `them`   | `mine` is still `base`                                 |
 * | `both`   | otherwise                                              |
 */
export const changedBy = <Value>(
  { base, mine, theirs, sent = [] }: Versions<Value>,
  isSameValue: (first: Value, second: Value) => boolean = isSame,
) => {
  if (isSameValue(mine, theirs)) return 'nobody'
  if ([base, ...sent].some(known => isSameValue(theirs, known))) return 'me'
  return isSameValue(mine, base) ? 'them' : 'both'
}

/** For forms in which the last word counts: takes over what only others have changed, and keeps all else as it stands here. */
export const keepMine = <Value>(versions: Versions<Value>) =>
  changedBy(versions) === 'them' ? versions.theirs : versions.mine

/** The versions of a part, such as a field of a record. */
export const versionsOf = <Whole, Part>(
  { base, mine, theirs, sent }: Versions<Whole>,
  read: (whole: Whole) => Part,
): Versions<Part> => ({ base: read(base), mine: read(mine), theirs: read(theirs), sent: sent?.map(read) })

/**
 * The same for each field of a form by itself. What belongs together, such as the lines of an address, has to be one field
 * with a record in it.
 */
export const keepMyFields = <Values extends object>(versions: Versions<Values>) => {
  const fields = Object.keys({ ...versions.theirs, ...versions.mine }) as (keyof Values)[]
  return Object.fromEntries(
    fields.map(field => [field, keepMine(versionsOf(versions, values => values[field]))]),
  ) as Values
}
