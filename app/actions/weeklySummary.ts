import { messages } from '@zelto/translations/messages'
import { hasFields } from '@zelto/utils/values'
import { type WeeklySummaryAnswer } from '@zelto/wire/weeklySummary'
import { type AsyncAction } from '../store/actions'
import {
  getWeeklySummaryFailure,
  getWeeklySummarySuccess,
  setWeeklySummaryIsLoading,
} from '../store/creators/weeklySummary'
import { getIsLoading as selectIsSummaryLoading } from '../store/slices/weeklySummary'
import { load } from './load'

const WEEKLY_SUMMARY_ENDPOINT = '/api/v1/weekly_summary'

/**
 * Loads the summary of the patient's last week, unless it is being loaded already. An answer without any field counts as a
 * failure.
 */
export const fetchWeeklySummary = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (selectIsSummaryLoading(getState())) return
  await dispatch(
    load({
      request: () => setWeeklySummaryIsLoading(true),
      run: api => api.get<WeeklySummaryAnswer>(WEEKLY_SUMMARY_ENDPOINT, hasFields),
      success: getWeeklySummarySuccess,
      failure: getWeeklySummaryFailure,
      defaultText: messages.weeklySummaryNotLoaded,
    }),
  )
}
