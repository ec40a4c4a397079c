import { ActionType } from '../actionTypes'
import {
  type alertError,
  type alertSuccess,
  type dismissMultipleErrorAlerts,
  type dismissMultipleSuccessAlerts,
} from '../creators/alerts'
import { type RootState } from '../rootReducer'
import { type Made, slice } from '../slice'

/** A text for the person, shown as it is. */
export type AlertMessage = string

/** The banner never shows these two: the first says what the phone shows anyway, the second is of no use to a person. */
export const OFFLINE_ERROR_MESSAGE = 'No Internet Connection'
export const INVARIANT_VIOLATION = 'Invariant Violation'

export interface AlertsSliceState {
  /** Both wait for the banner, the oldest first. */
  successes: AlertMessage[]
  errors: AlertMessage[]
}

const without = (queued: AlertMessage[], alerts: AlertMessage[]) =>
  alerts.reduce((left, alert) => {
    const first = left.indexOf(alert)
    return left.filter((_, place) => place !== first)
  }, queued)

export const alerts = slice<AlertsSliceState>(
  { successes: [], errors: [] },
  {
    [ActionType.ALERT_SUCCESS]: ({ alert }: Made<typeof alertSuccess>, { successes }) => ({
      successes: [...successes, alert],
    }),
    [ActionType.ALERT_ERROR]: ({ alert }: Made<typeof alertError>, { errors }) => ({
      errors: [...errors, alert],
    }),
    [ActionType.DISMISS_MULTIPLE_SUCCESS_ALERTS]: (
      { alerts }: Made<typeof dismissMultipleSuccessAlerts>,
      { successes },
    ) => ({ successes: without(successes, alerts) }),
    [ActionType.DISMISS_MULTIPLE_ERROR_ALERTS]: (
      { alerts }: Made<typeof dismissMultipleErrorAlerts>,
      { errors },
    ) => ({ errors: without(errors, alerts) }),
  },
)

export const selectAlertSuccesses = ({ alerts }: RootState) => alerts.successes
export const selectAlertErrors = ({ alerts }: RootState) => alerts.errors
