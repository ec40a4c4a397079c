import { ActionType } from '../actionTypes'
import { slice } from '../slice'

export interface LatestReadingsSliceState {
  /** In pounds. */
  weight: number | null
}

export const initialUserReadingsState: LatestReadingsSliceState = { weight: null }

export const latestReadings = slice(initialUserReadingsState, {
  [ActionType.RECEIVED_LATEST_WEIGHT]: ({ weight }: { weight: number }) => ({ weight }),
})
