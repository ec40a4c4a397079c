/*
 * Maps the history screen and the weekly summary to their names under the logged-in wrapper.
 */
import * as names from '../../navigation/screenIds'
import HistoryScreen from '../../screens/history/HistoryScreen'
import WeeklySummaryScreen from '../../screens/weeklySummary/WeeklySummaryScreen'
import { FullWidthLoggedInScreen } from '../sessionWrappers'
import { within } from '../within'

/**
 * HISTORY_SCREEN_NAME also stands in `pendingScreens`, with the placeholder page.
 */
export const historyScreens = {
  [names.HISTORY_SCREEN_NAME]: within(FullWidthLoggedInScreen, HistoryScreen),
  [names.WEEKLY_SUMMARY_SCREEN_NAME]: within(FullWidthLoggedInScreen, WeeklySummaryScreen),
}
