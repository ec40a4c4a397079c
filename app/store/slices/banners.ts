import { setBannerVisibility } from '../creators/banners'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'

/** Which banners are on show. */
export interface BannersSliceState {
  weeklySummary: boolean
}

export const initialState: BannersSliceState = { weeklySummary: false }

export const banners = slice(initialState, on => {
  on(setBannerVisibility, ({ banner, isVisible }) => ({ [banner]: isVisible }))
})

export const selectBanners = ({ banners }: RootState) => banners
