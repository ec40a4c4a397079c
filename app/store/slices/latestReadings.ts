/*
 * Keeps the weight that `receiveLatestWeight` delivered last, which is null until the first one
 * arrives.
 */
import { createReducer } from '../createReducer'
import { receiveLatestWeight } from '../creators/user'

export interface LatestReadingsSliceState {
  /** In pounds. */
  weight: number | null
}

export const initialUserReadingsState: LatestReadingsSliceState = { weight: null }

export const latestReadings = createReducer(initialUserReadingsState, mergeOn => {
  mergeOn(receiveLatestWeight, ({ weight }) => ({ weight }))
})
