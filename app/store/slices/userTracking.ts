import { slice } from '../slice'

/** A kind of reading, and how often it is asked for. */
export interface TrackingTarget {
  type: string
  formattedFrequency: string
}

export interface UserTrackingSliceState {
  isFetching: boolean
  error: string | null
  data: TrackingTarget[]
}

const initial: UserTrackingSliceState = { isFetching: false, error: null, data: [] }

export const userTracking = slice(initial)
