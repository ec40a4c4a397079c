import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** Queue a text for the banner at the top of the screen. */
export const alertSuccess = creator(ActionType.ALERT_SUCCESS, (alert: string) => ({ alert }))
export const alertError = creator(ActionType.ALERT_ERROR, (alert: string) => ({ alert }))

/** Removes these texts from the queue. A text that is queued several times is removed once for each time it is given. */
export const dismissMultipleSuccessAlerts = creator(
  ActionType.DISMISS_MULTIPLE_SUCCESS_ALERTS,
  (alerts: string[]) => ({ alerts }),
)
export const dismissMultipleErrorAlerts = creator(
  ActionType.DISMISS_MULTIPLE_ERROR_ALERTS,
  (alerts: string[]) => ({ alerts }),
)
