// The days of the patient's history: converts them from the form in which the back end sends them, and joins its pages.

import { type ActivityDay, type ActivityEntry } from '@zelto/experiences/activityList/ActivityEntry'
import { parseGlucoseMeasurementTimeFromKey } from '@zelto/experiences/activityList/glucoseMeasurementTime'
import { captureException } from '@zelto/platform/crashReporter'
import { fieldMap } from '@zelto/utils/fieldMap'
import { toISOTime } from '@zelto/utils/parseTime'
import { readEach } from '@zelto/utils/readEach'
import { type HistoryDay, type HistoryEntry } from '@zelto/wire/history'

const entryFields = fieldMap<HistoryEntry>()({
  name: 'activity_name',
  type: 'activity_type_id',
  originalCreatedOn: 'occurred_on',
  unitType: 'unit_types_string',
  value: 'value',
  verb: 'verb_for_activity',
  readingId: 'activity_id',
})

export const timeOfEntry = ({ occurred_on }: HistoryEntry) => new Date(toISOTime(String(occurred_on)))

/** "8:05 AM", in the phone's time zone. Without date-fns, which would have to be loaded before the login screen can show. */
const timeOfDay = (time: Date) => {
  const hour = time.getHours()
  if (!Number.isNaN(hour))
    return `${hour % 12 || 12}:${String(time.getMinutes()).padStart(2, '0')} ${hour < 12 ? 'AM' : 'PM'}`
  captureException(new Error('The time of a history entry is invalid'))
  return ''
}

const parseEntry = (entry: HistoryEntry): ActivityEntry => ({
  ...entryFields.read(entry),
  // The list shows values as text, which a record or a list would break.
  value: typeof entry.value === 'object' ? '' : entry.value,
  createdOn: timeOfDay(timeOfEntry(entry)),
  glucoseMeasurementTime: entry.measurement_time_key
    ? parseGlucoseMeasurementTimeFromKey(entry.measurement_time_key)
    : undefined,
})

export const parseDay = (day: HistoryDay): ActivityDay =>
  Object.fromEntries(Object.entries(day).map(([date, entries]) => [date, readEach(entries, parseEntry)]))

/** A day is a record with its date as the only key. */
export const dateOf = (day: ActivityDay) => Object.keys(day)[0] ?? ''

/**
 * Joins the days, the newest first. A day that was loaded again replaces the stored one, because each page has whole days.
 * Dates such as "2024-05-01" can be sorted as texts.
 */
export const mergeDays = (stored: ActivityDay[], loaded: ActivityDay[]) => {
  const days = new Map([...stored, ...loaded].map(day => [dateOf(day), day]))
  return [...days].sort(([date], [other]) => (date < other ? 1 : -1)).map(([, day]) => day)
}
