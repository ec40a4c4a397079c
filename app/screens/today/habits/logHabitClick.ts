import { getCommonProperties, type Properties } from '../../../analytics/events'
import { type AsyncAction } from '../../../store/actions'
import { selectPatientActionForAnalyticsById } from '../../../store/habitAnalytics'

/**
 * Logs a press on a button for a habit. `log` gets the properties of the event: those of the screen and of the habit, and the
 * path that the button leads to, if there is one.
 */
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
