import { dayKey } from '@zelto/utils/days'
import { logEventCheckedOffActionItem } from '../analytics/elementEvents'
import { getCommonProperties } from '../analytics/events'
import { TODAY_SCREEN_ID } from '../navigation/screenIds'
import { type AsyncAction } from '../store/actions'
import { findTodaysCompletion, getCompletionStatus, makeCompletion } from '../store/completions'
import { selectPatientActionForAnalyticsById } from '../store/habitAnalytics'
import {
  selectDailyCompletionStatusInformation,
  selectPatientActionById,
} from '../store/slices/patientActions'
import { completePatientAction } from './patientActionsApi'

interface CheckOffResult {
  /** Whether the back end has accepted it. */
  isRecorded: boolean
  /** Whether this was the last of today's habits that the patient hadn't done yet. */
  isLastOfDay: boolean
}

/** Records whether the patient has done a habit today. If they have already answered that today, their answer is changed. */
export const checkOffHabit =
  (id: string, isDone: boolean): AsyncAction<Promise<CheckOffResult>> =>
  async (dispatch, getState) => {
    logEventCheckedOffActionItem({
      ...getCommonProperties(TODAY_SCREEN_ID),
      ...selectPatientActionForAnalyticsById(getState(), id),
      action_completion: isDone,
    })

    // If the patient hasn't answered yet, this is a new completion without an id, which says "not done".
    const previous = findTodaysCompletion(selectPatientActionById(getState(), id)?.completions)
    const isRecorded = await dispatch(
      completePatientAction(id, {
        ...makeCompletion(previous.entityType, String(isDone)),
        // With the same id, the back end changes its record instead of adding another one.
        patientActionCompletionId: previous.patientActionCompletionId,
      }),
    )

    const { completedActionCount, totalActionCount } = selectDailyCompletionStatusInformation(
      getState(),
      dayKey(Date.now()),
    )
    const isNewlyDone = isRecorded && isDone && !getCompletionStatus(previous)
    // The total is 0 just after midnight, until the habits of the new day are loaded.
    const isAllDone = totalActionCount > 0 && completedActionCount === totalActionCount
    return { isRecorded, isLastOfDay: isNewlyDone && isAllDone }
  }
