import { dayKey } from '@zelto/utils/days'
import { logEventCheckedOffActionItem } from '../analytics/elementEvents'
import { getCommonProperties } from '../analytics/events'
import { TODAY_SCREEN_ID } from '../navigation/screenIds'
import { type AsyncAction } from '../store/actions'
import { createToggledCompletion, findTodaysCompletion, getCompletionStatus } from '../store/completions'
import {
  selectDailyCompletionStatusInformation,
  selectPatientActionById,
  selectPatientActionForAnalyticsById,
} from '../store/slices/patientActions'
import { completePatientAction } from './patientActionsApi'

interface CheckOff {
  isRecorded: boolean
  /** Whether it completed the last open habit of the day. */
  isLastOfDay: boolean
}

/** Records whether a habit was done today. */
export const checkOffHabit =
  (id: string, isDone: boolean): AsyncAction<Promise<CheckOff>> =>
  async (dispatch, getState) => {
    logEventCheckedOffActionItem({
      ...getCommonProperties(TODAY_SCREEN_ID),
      ...selectPatientActionForAnalyticsById(getState(), id),
      action_completion: isDone,
    })
    const completion = findTodaysCompletion(selectPatientActionById(getState(), id)?.completions)
    const isRecorded = await dispatch(
      completePatientAction(id, { ...createToggledCompletion(completion), entityValue: String(isDone) }),
    )
    const { completedActionCount, totalActionCount } = selectDailyCompletionStatusInformation(
      getState(),
      dayKey(Date.now()),
    )
    const isNewlyDone = isRecorded && isDone && !getCompletionStatus(completion)
    // Just after midnight the day's habits aren't loaded yet.
    const isAllDone = totalActionCount > 0 && completedActionCount === totalActionCount
    return { isRecorded, isLastOfDay: isNewlyDone && isAllDone }
  }
