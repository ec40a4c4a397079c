import { receiveLatestWeight } from '../creators/user'
import { slice } from '../slice'

export interface LatestReadingsSliceState {
  /** In pounds. */
  weight: number | null
}

export const initialUserReadingsState: LatestReadingsSliceState = { weight: null }

export const latestReadings = slice(initialUserReadingsState, on => {
  on(receiveLatestWeight, ({ weight }) => ({ weight }))
})
