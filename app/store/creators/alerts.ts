import { ActionType } from '../actionTypes'

/** Queue a text for the banner at the top of the screen. */
export const alertSuccess = (alert: string) => ({ type: ActionType.ALERT_SUCCESS, alert })
export const alertError = (alert: string) => ({ type: ActionType.ALERT_ERROR, alert })

/** Each text takes one equal text out of the queue. */
export const dismissMultipleSuccessAlerts = (alerts: string[]) => ({
  type: ActionType.DISMISS_MULTIPLE_SUCCESS_ALERTS,
  alerts,
})
export const dismissMultipleErrorAlerts = (alerts: string[]) => ({
  type: ActionType.DISMISS_MULTIPLE_ERROR_ALERTS,
  alerts,
})
