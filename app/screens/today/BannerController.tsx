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

/** Only Monday, as `getDay` counts the days. */
const WEEKLY_BANNER_DAYS = [1]
const DAYS_OF_FIRST_WEEK = 7

/**
 * Shows a banner for the summary of last week to patients on the reversal plan, once their first week is over. Whether it is
 * Monday is checked only on mount, so after the start of the app or a login. The patient's profile has loaded by then, since
 * Today opens only after that. From then on, the banner stays until the app ends, the patient logs out or gets another plan.
 */
export const BannerController = () => {
  const dispatch = useDispatch()
  const { weeklySummary: isBannerShown } = useSelector(selectBanners)
  const isReversal = isOnReversal(useSelector(selectCurrentPlanDefinitionName))
  // Undefined before the treatment has begun.
  const adaptationDays = selectAdaptationDaysFromUserProfile(useSelector(selectUser)) ?? 0

  const showBannerIfDue = useEffectEvent(() => {
    const isMonday = WEEKLY_BANNER_DAYS.includes(new Date().getDay())
    if (isMonday && isReversal && adaptationDays > DAYS_OF_FIRST_WEEK)
      dispatch(setBannerVisibility('weeklySummary', true))
  })
  useEffect(() => showBannerIfDue(), [])

  return isBannerShown && isReversal && <WeeklySummaryBanner />
}
