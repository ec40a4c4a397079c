import { type ActivityDay, type ActivityEntry } from './ActivityEntry'

/**
 * Returns a key that an entry keeps when the list is loaded again. Entries without an id are identified by their time, so two
 * of them can have the same key. Use `getUniqueEntryKeys` for a list.
 */
export const activityEntryKey = ({ type, readingId, originalCreatedOn, createdOn }: ActivityEntry) =>
  `${type}-${readingId ?? originalCreatedOn ?? createdOn}`

/**
 * Returns a unique key for each entry. Entries of the same type and time, such as two logs in one minute, get a number added.
 */
export const getUniqueEntryKeys = (days: ActivityDay[]) => {
  const counts = new Map<string, number>()
  const keys = new Map<ActivityEntry, string>()
  for (const entry of days.flatMap(day => Object.values(day).flat())) {
    const key = activityEntryKey(entry)
    const count = counts.get(key) ?? 0
    counts.set(key, count + 1)
    keys.set(entry, count ? `${key}-${count}` : key)
  }
  return keys
}
