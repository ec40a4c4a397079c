import { slice } from '../slice'

/** The days of the history, the newest first, each under its "yyyy-MM-dd". */
export type ActivityDay = Record<string, ActivityEntry[]>

export interface ActivityEntry {
  name: string
  type: string
  /** The time of day, as it is shown. */
  createdOn: string
  originalCreatedOn: string
  unitType: string
  value: unknown
  verb: string
  readingId?: number
  glucoseMeasurementTime?: 'FASTING' | 'BEFORE_MEAL' | 'AFTER_MEAL' | 'OTHER'
}

export interface ActivitySliceState {
  entries: ActivityDay[]
  nextLink: string | null
  error: string | null
  lastFetch: number
  isFetching: boolean
  shouldUpdate: boolean
}

const initial: ActivitySliceState = {
  entries: [],
  nextLink: null,
  error: null,
  lastFetch: 0,
  isFetching: false,
  shouldUpdate: true,
}

export const activity = slice(initial)
