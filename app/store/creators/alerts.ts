import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** Queue a text for the banner at the top of the screen. */
export const alertSuccess = creator(ActionType.ALERT_SUCCESS, (alert: string) => ({ alert }))
export const alertError = creator(ActionType.ALERT_ERROR, (alert: string) => ({ alert }))

/** For each of the texts, one equal text is removed from the queue. */
export const dismissMultipleSuccessAlerts = creator(
  ActionType.DISMISS_MULTIPLE_SUCCESS_ALERTS,
  (alerts: string[]) => ({ alerts }),
)
export const dismissMultipleErrorAlerts = creator(
  ActionType.DISMISS_MULTIPLE_ERROR_ALERTS,
  (alerts: string[]) => ({ alerts }),
)
