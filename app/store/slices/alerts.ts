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
    return left.filter((_, index) => index !== first)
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
