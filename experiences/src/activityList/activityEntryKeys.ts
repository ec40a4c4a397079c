import { type ActivityDay, type ActivityEntry } from './ActivityEntry'

/** Names an entry, also after its day was loaded again with another measurement time. */
export const activityEntryKey = ({ type, readingId, originalCreatedOn, createdOn }: ActivityEntry) =>
  `${type}-${readingId ?? originalCreatedOn ?? createdOn}`

/** A key of its own for each entry: a number tells apart those that are otherwise named alike. */
export const activityEntryKeys = (days: ActivityDay[]) => {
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
