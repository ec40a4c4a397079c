import { type ActivityDay, type ActivityEntry } from '@zelto/experiences/activityList/ActivityEntry'
import { parseGlucoseMeasurementTimeFromKey } from '@zelto/experiences/activityList/glucoseMeasurementTime'
import { captureException } from '@zelto/platform/crashReporter'
import { fieldMap } from '@zelto/utils/fieldMap'
import { toISOTime } from '@zelto/utils/parseTime'
import { readEach } from '@zelto/utils/readEach'
import { type HistoryDay, type HistoryEntry } from '@zelto/wire/history'
import { createSelector } from 'reselect'
import { createReducer } from '../createReducer'
import {
  invalidateAllHistory,
  loadActivityFailure,
  loadActivityRequest,
  loadActivitySuccess,
} from '../creators/activity'
import { submitBiometricSuccess } from '../creators/biometrics'
import { type FreshnessState, neverFetched } from '../loadState'
import { type RootState } from '../rootReducer'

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

/**
 * The patient's history, which is loaded in pages. Only the first page, with the newest days, is loaded again when `isStale` says
 * so. The fields of `FreshnessState` are about that page. Older days stay as they were loaded.
 */
export interface ActivitySliceState extends FreshnessState {
  /** The loaded days, the newest first. */
  entries: ActivityDay[]
  /** The link to the next page, with older days. Null if there is none. */
  nextLink: string | null
}

const initial: ActivitySliceState = { ...neverFetched, entries: [], nextLink: null }

const parseDay = (day: HistoryDay): ActivityDay =>
  Object.fromEntries(Object.entries(day).map(([date, entries]) => [date, readEach(entries, parseEntry)]))

/** A day is a record with its date as the only key. */
const dateOf = (day: ActivityDay) => Object.keys(day)[0] ?? ''

/**
 * Joins the days, the newest first. A day that was loaded again replaces the stored one, because each page has whole days.
 * Dates such as "2024-05-01" can be sorted as texts.
 */
const mergeDays = (stored: ActivityDay[], loaded: ActivityDay[]) => {
  const days = new Map([...stored, ...loaded].map(day => [dateOf(day), day]))
  return [...days].sort(([date], [other]) => (date < other ? 1 : -1)).map(([, day]) => day)
}

export const activity = createReducer(initial, mergeOn => {
  mergeOn(loadActivityRequest, ({ isFirstPage }, { shouldUpdate }) => ({
    isFetching: true,
    // Cleared now and not by the answer, which may lack a reading that is saved while it is on its way.
    shouldUpdate: isFirstPage ? false : shouldUpdate,
  }))
  mergeOn(loadActivityFailure, ({ error, isFirstPage }, { lastFetch }) => ({
    isFetching: false,
    error,
    lastFetch: isFirstPage ? 0 : lastFetch,
  }))
  mergeOn(loadActivitySuccess, ({ data, nextLink, isFirstPage }, stored) => {
    const days = readEach(data, parseDay)
    const loaded = { isFetching: false, error: null }
    if (!isFirstPage) return { ...loaded, entries: mergeDays(stored.entries, days), nextLink }

    const firstPageLoaded = { ...loaded, lastFetch: Date.now() }
    const isStored = (day: ActivityDay) => stored.entries.some(other => dateOf(other) === dateOf(day))
    // Days may be missing between this page and the stored ones, so the list starts again with this page.
    if (!days.some(isStored)) return { ...firstPageLoaded, entries: days, nextLink }
    // The stored `nextLink` stays, because it leads to the days before the oldest stored one.
    return { ...firstPageLoaded, entries: mergeDays(stored.entries, days) }
  })
  mergeOn([submitBiometricSuccess, invalidateAllHistory], () => ({ shouldUpdate: true }))
})

export const selectActivityEntries = ({ activity }: RootState) => activity.entries
export const selectActivityNextLink = ({ activity }: RootState) => activity.nextLink
export const selectActivityError = ({ activity }: RootState) => activity.error
export const selectActivityIsFetching = ({ activity }: RootState) => activity.isFetching
export const selectActivityShouldUpdate = ({ activity }: RootState) => activity.shouldUpdate

/** The newest ketone reading among the loaded days. */
export const selectMostRecentKetoneActivity = createSelector(selectActivityEntries, days => {
  for (const day of days) {
    const found = day[dateOf(day)]?.find(({ type }) => type === 'ketone')
    if (found) return found
  }
  return null
})
