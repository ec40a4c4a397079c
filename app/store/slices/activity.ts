import { type ActivityDay } from '@zelto/experiences/activityList/ActivityEntry'
import { readEach } from '@zelto/utils/readEach'
import { createSelector } from 'reselect'
import { createReducer } from '../createReducer'
import {
  invalidateAllHistory,
  loadActivityFailure,
  loadActivityRequest,
  loadActivitySuccess,
} from '../creators/activity'
import { submitBiometricSuccess } from '../creators/biometrics'
import { dateOf, mergeDays, parseDay } from '../historyDays'
import { type FreshnessState, neverFetched } from '../loadState'
import { type RootState } from '../rootReducer'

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

export const activity = createReducer(initial, mergeOn => {
  mergeOn(loadActivityRequest, ({ isFirstPage }, { shouldUpdate }) => ({
    isFetching: true,
    // Cleared now and not by the answer, which may lack a reading that is saved while it is on its way.
    shouldUpdate: isFirstPage ? false : shouldUpdate,
  }))
  mergeOn(loadActivityFailure, ({ error, isFirstPage }, { lastFetch }) => ({
    isFetching: false,
    error,
    // 0 makes the newest days stale, so that they are loaded again.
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
