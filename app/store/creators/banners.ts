/*
 * Builds the action that shows or hides the weekly summary banner.
 */
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const setBannerVisibility = creator(
  ActionType.SET_BANNER_VISIBILITY,
  (banner: 'weeklySummary', isVisible: boolean) => ({ banner, isVisible }),
)
