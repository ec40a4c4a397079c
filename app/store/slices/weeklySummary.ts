/*
 * Keeps the latest weekly summary together with the progress of its loading. Each handler returns
 * just the fields that it changes, which are merged into the slice. A success replaces the parsed
 * summary and ends the loading; a failure ends it too, but leaves the earlier summary in place for
 * the selectors.
 */
import { createReducer } from '../createReducer'
import {
  getWeeklySummaryFailure,
  getWeeklySummarySuccess,
  setWeeklySummaryIsLoading,
} from '../creators/weeklySummary'
import { type RootState } from '../rootReducer'
import { parseWeeklySummary } from '../weeklySummaryAnswer'

/** The latest weekly summary that was loaded. */
export type WeeklySummarySliceState = ReturnType<typeof parseWeeklySummary> & {
  /** Why the last load has failed. Empty if it hasn't. */
  error: string
  /**
   * Set by an action of its own and not by a request action, so whoever starts a load has to
   * dispatch that first. Success and failure both clear it.
   */
  isLoading: boolean
}

export const initialState: WeeklySummarySliceState = {
  // The section for the estimated A1c shows until an answer says otherwise; an answer without this field hides it.
  ...parseWeeklySummary({ should_display_ea1c: true }),
  error: '',
  isLoading: false,
}

export const weeklySummary = createReducer(initialState, mergeOn => {
  // An earlier error stays while a new load runs; it goes away with the next success.
  mergeOn(setWeeklySummaryIsLoading, ({ payload }) => ({ isLoading: payload }))
  mergeOn(getWeeklySummarySuccess, ({ payload }) => ({
    ...parseWeeklySummary(payload),
    error: '',
    isLoading: false,
  }))
  // Returns no summary fields, so after a failed reload the old numbers are still there, now next
  // to an error.
  mergeOn(getWeeklySummaryFailure, ({ payload }) => ({ error: payload, isLoading: false }))
})

export const getBaselineA1c = ({ weeklySummary }: RootState) => weeklySummary.baselineA1c
export const getBloodGlucoseMorningFasting = ({ weeklySummary }: RootState) =>
  weeklySummary.bloodGlucoseMorningFasting
export const getDaysOnZelto = ({ weeklySummary }: RootState) => weeklySummary.daysOnZelto
export const getError = ({ weeklySummary }: RootState) => weeklySummary.error
export const getInsightsSummary = ({ weeklySummary }: RootState) => weeklySummary.insights
export const getIsLoading = ({ weeklySummary }: RootState) => weeklySummary.isLoading
export const getKetones = ({ weeklySummary }: RootState) => weeklySummary.ketones
export const getLastSundayA1cEstimation = ({ weeklySummary }: RootState) =>
  weeklySummary.lastSundayA1cEstimation
export const getPermanentClinician = ({ weeklySummary }: RootState) => weeklySummary.permanentClinician
export const getPermanentCoach = ({ weeklySummary }: RootState) => weeklySummary.permanentCoach
export const getWeightLbs = ({ weeklySummary }: RootState) => weeklySummary.weightLbs
export const selectA1cEstimationStatus = ({ weeklySummary }: RootState) => weeklySummary.a1cEstimationStatus
export const selectShouldDisplayEA1c = ({ weeklySummary }: RootState) => weeklySummary.shouldDisplayEA1c
