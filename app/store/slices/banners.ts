import { createReducer } from '../createReducer'
import { setBannerVisibility } from '../creators/banners'
import { type RootState } from '../rootReducer'

/** Which banners are on show. */
export interface BannersSliceState {
  weeklySummary: boolean
}

export const initialState: BannersSliceState = { weeklySummary: false }

export const banners = createReducer(initialState, mergeOn => {
  mergeOn(setBannerVisibility, ({ banner, isVisible }) => ({ [banner]: isVisible }))
})

export const selectBanners = ({ banners }: RootState) => banners
