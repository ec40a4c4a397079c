import { useEffect, useEffectEvent } from 'react'
import { setBannerVisibility } from '../../store/creators/banners'
import { useDispatch, useSelector } from '../../store/hooks'
import { isOnReversal } from '../../store/plans'
import { selectBanners } from '../../store/slices/banners'
import {
  selectAdaptationDaysFromUserProfile,
  selectCurrentPlanDefinitionName,
  selectUser,
} from '../../store/slices/user'
import { WeeklySummaryBanner } from './WeeklySummaryBanner'

/** Mondays. */
const WEEKLY_BANNER_DAYS = [1]
/** After these days the patient has a first week to look back at. */
const FIRST_WEEK_DAYS = 7

/** Offers the summary of the past week on Mondays. Once on show, the banner stays until the app ends or the logout. */
export const BannerController = () => {
  const dispatch = useDispatch()
  const { weeklySummary } = useSelector(selectBanners)
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  const adaptationDays = selectAdaptationDaysFromUserProfile(useSelector(selectUser)) ?? 0
  const offer = useEffectEvent(() => {
    if (isReversal && adaptationDays > FIRST_WEEK_DAYS && WEEKLY_BANNER_DAYS.includes(new Date().getDay()))
      dispatch(setBannerVisibility('weeklySummary', true))
  })
  useEffect(() => offer(), [])
  return weeklySummary && <WeeklySummaryBanner />
}
