import { getCommonProperties, type Properties } from '../../../analytics/events'
import { type AsyncAction } from '../../../store/actions'
import { selectPatientActionForAnalyticsById } from '../../../store/slices/patientActions'

/** Logs a press on something of a habit, with the screen it is on and what is known of the habit. */
export const logHabitClick =
  (
    log: (properties: Properties) => void,
    habitId: string,
    screenId: string,
    destination?: string,
  ): AsyncAction =>
  (_dispatch, getState) =>
    log({
      ...getCommonProperties(screenId, destination),
      ...selectPatientActionForAnalyticsById(getState(), habitId),
    })
