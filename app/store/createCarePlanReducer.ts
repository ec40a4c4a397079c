import { type Creator, createReducer } from './createReducer'
import { type LoadState, mergeLoadState, notLoaded } from './loadState'

interface CarePlanState<Data> extends LoadState {
  data: Data
  /** Whether a load has ever succeeded. If a later one fails, the data stays. */
  isLoaded: boolean
}

interface Creators<Answer> {
  request: Creator<object>
  success: Creator<{ data: Answer | null | undefined }>
  failure: Creator<{ error: string }>
}

/**
 * Creates the reducer for one of the four parts of the care plan: care team, medications, nutrition and tracking. `parse`
 * turns the answer of the back end into the data for the store. Called without an answer, it returns the data from before the
 * first load.
 */
export const createCarePlanReducer = <Answer, Data>(
  { request, success, failure }: Creators<Answer>,
  parse: (answer: Answer | null | undefined) => Data,
) =>
  createReducer<CarePlanState<Data>>({ ...notLoaded, data: parse(null), isLoaded: false }, mergeOn => {
    mergeLoadState(mergeOn, request, failure)
    mergeOn(success, ({ data }) => ({ ...notLoaded, data: parse(data), isLoaded: true }))
  })
