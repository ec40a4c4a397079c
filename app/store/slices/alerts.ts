import { createReducer } from '../createReducer'
import {
  alertError,
  alertSuccess,
  dismissMultipleErrorAlerts,
  dismissMultipleSuccessAlerts,
} from '../creators/alerts'
import { type RootState } from '../rootReducer'

/** A text for the person, shown as it is. */
export type AlertMessage = string

/**
 * The banner ignores errors with these texts. The phone shows by itself that it is offline, and the other one is for
 * developers.
 */
export const OFFLINE_ERROR_MESSAGE = 'No Internet Connection'
export const INVARIANT_VIOLATION = 'Invariant Violation'

/** For an offline error that the banner has to show all the same. With a space at its end, the text isn't ignored. */
export const preventIgnoring = (offlineMessage: AlertMessage) => `${offlineMessage} `

export interface AlertsSliceState {
  /** The alerts that the banner still has to show, the oldest first. */
  successes: AlertMessage[]
  errors: AlertMessage[]
}

/** Removes each of the dismissed alerts once: the same text may be queued again. */
const without = (queued: AlertMessage[], dismissed: AlertMessage[]) =>
  dismissed.reduce((remaining, alert) => {
    const first = remaining.indexOf(alert)
    return remaining.filter((_, index) => index !== first)
  }, queued)

const initial: AlertsSliceState = { successes: [], errors: [] }

export const alerts = createReducer(initial, mergeOn => {
  mergeOn(alertSuccess, ({ alert }, { successes }) => ({ successes: [...successes, alert] }))
  mergeOn(alertError, ({ alert }, { errors }) => ({ errors: [...errors, alert] }))
  mergeOn(dismissMultipleSuccessAlerts, ({ alerts }, { successes }) => ({
    successes: without(successes, alerts),
  }))
  mergeOn(dismissMultipleErrorAlerts, ({ alerts }, { errors }) => ({ errors: without(errors, alerts) }))
})

export const selectAlertSuccesses = ({ alerts }: RootState) => alerts.successes
export const selectAlertErrors = ({ alerts }: RootState) => alerts.errors
