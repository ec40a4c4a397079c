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

/** "8:05 AM", on the phone's clock. The formats of date-fns would be loaded before Login. */
const timeOfDay = (time: Date) => {
  const hour = time.getHours()
  if (!Number.isNaN(hour))
    return `${hour % 12 || 12}:${String(time.getMinutes()).padStart(2, '0')} ${hour < 12 ? 'AM' : 'PM'}`
  captureException(new Error('The time of a history entry is invalid'))
  return ''
}

const parseEntry = (entry: HistoryEntry): ActivityEntry => ({
  ...entryFields.read(entry),
  // No text can show a record or a list.
  value: typeof entry.value === 'object' ? '' : entry.value,
  createdOn: timeOfDay(timeOfEntry(entry)),
  glucoseMeasurementTime: entry.measurement_time_key
    ? parseGlucoseMeasurementTimeFromKey(entry.measurement_time_key)
    : undefined,
})

export interface ActivitySliceState extends FreshnessState {
  /** The newest first. */
  entries: ActivityDay[]
  nextLink: string | null
}

const initial: ActivitySliceState = { ...neverFetched, entries: [], nextLink: null }

const parseDay = (day: HistoryDay): ActivityDay =>
  Object.fromEntries(Object.entries(day).map(([date, entries]) => [date, readEach(entries, parseEntry)]))

const dateOf = (day: ActivityDay) => Object.keys(day)[0] ?? ''

/** A day that was loaded again replaces the stored one. */
const mergeDays = (stored: ActivityDay[], loaded: ActivityDay[]) => {
  const days = new Map([...stored, ...loaded].map(day => [dateOf(day), day]))
  return [...days].sort(([date], [other]) => (date < other ? 1 : -1)).map(([, day]) => day)
}

export const activity = createReducer(initial, mergeOn => {
  // `shouldUpdate` ends when the load starts: its answer may lack a reading that is saved meanwhile. An older page
  // doesn't tell whether there are newer readings.
  mergeOn(loadActivityRequest, ({ isFirstPage }, { shouldUpdate }) => ({
    isFetching: true,
    shouldUpdate: shouldUpdate && !isFirstPage,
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
    const isKnown = (day: ActivityDay) => stored.entries.some(other => dateOf(other) === dateOf(day))
    return {
      ...loaded,
      lastFetch: Date.now(),
      // If the newest days reach those in the store, the next page is still the one after the oldest day.
      ...(days.some(isKnown) ? { entries: mergeDays(stored.entries, days) } : { entries: days, nextLink }),
    }
  })
  mergeOn([submitBiometricSuccess, invalidateAllHistory], () => ({ shouldUpdate: true }))
})

export const selectActivityEntries = ({ activity }: RootState) => activity.entries
export const selectActivityNextLink = ({ activity }: RootState) => activity.nextLink
export const selectActivityError = ({ activity }: RootState) => activity.error
export const selectActivityIsFetching = ({ activity }: RootState) => activity.isFetching
export const selectActivityShouldUpdate = ({ activity }: RootState) => activity.shouldUpdate

export const selectMostRecentKetoneActivity = createSelector(selectActivityEntries, days => {
  for (const day of days) {
    const found = day[dateOf(day)]?.find(({ type }) => type === 'ketone')
    if (found) return found
  }
  return null
})
