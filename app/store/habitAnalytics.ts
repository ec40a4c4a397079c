import { differenceInDays } from '@zelto/utils/days'
import { isDoneToday } from './completions'
import { getStartTime } from './patientAction'
import { type RootState } from './rootReducer'
import { selectPatientActionById } from './slices/patientActions'

/** The number of whole days that a habit has lasted: until its end, or until now if it has none. */
export const calculateActionDaysElapsed = (start: string, end?: string | null) =>
  differenceInDays(end ? new Date(end) : new Date(), new Date(start))

/** The properties of analytics events about this habit. Empty if the store doesn't have it. */
export const selectPatientActionForAnalyticsById = (state: RootState, id: string) => {
  const action = selectPatientActionById(state, id)
  if (!action) return {}
  return {
    action_completion: isDoneToday(action.completions),
    action_days_elapsed: calculateActionDaysElapsed(getStartTime(action), action.endDateUtc),
    action_target_freq: action.frequency,
    action_template_id: action.actionTemplateId,
    patient_action_id: id,
    populated_action_title: action.populatedTitle,
  }
}
