import { slice } from '../slice'

/** Which banners are on show. */
export interface BannersSliceState {
  weeklySummary: boolean
}

export const initialState: BannersSliceState = { weeklySummary: false }

export const banners = slice(initialState)
