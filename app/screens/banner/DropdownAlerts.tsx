import { isInBackground } from '@zelto/platform/appState'
import { useOpenModalIds } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { modalKindOf } from '../../navigation/modalTable'
import { BIOMARKERS } from '../../readings/biomarkers'
import { dismissMultipleErrorAlerts, dismissMultipleSuccessAlerts } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  INVARIANT_VIOLATION,
  OFFLINE_ERROR_MESSAGE,
  selectAlertErrors,
  selectAlertSuccesses,
} from '../../store/slices/alerts'
import { selectLoggedOutAt } from '../../store/slices/auth'
import { Banner, type BannerAlert } from './Banner'

// An alert stays in the store until the person has read it: its banner was open for a second, or has closed. What the banner shows is
// the first of these:
//
// 1. an error in the store
// 2. the alert that was read last, until its time is over
// 3. a success in the store
//
// Successes don't appear above the form for a reading, because they would cover its title, nor above a question or guidance about a
// reading, because they would seem to praise a dangerous value. They wait in the store until that modal is closed. If the person submits
// another reading of the same kind meanwhile, `submitReadings.ts` removes the success of the earlier one.

/** After this time an alert counts as read, and needn't be shown again. */
const READ_AFTER_MS = 1000

const FORM_IDS: string[] = Object.values(BIOMARKERS).map(({ formId }) => formId)

/** Whether no success appears above a modal. */
const isQuietModal = (id: string) => FORM_IDS.includes(id) || !!modalKindOf(id).mustBeRead

/** Whether the banner ignores an error: `slices/alerts.ts` says why. */
const isIgnored = (error: string) => error === OFFLINE_ERROR_MESSAGE || error.includes(INVARIANT_VIOLATION)

/** Shows the alerts of one session. */
const SessionAlerts = () => {
  const dispatch = useDispatch()
  const successes = useSelector(selectAlertSuccesses)
  const allErrors = useSelector(selectAlertErrors)
  const isQuiet = useOpenModalIds().some(isQuietModal)
  const errors = allErrors.filter(error => !isIgnored(error))
  /** The alert that was read last, while its banner is still open. */
  const [readAlert, setReadAlert] = useState<BannerAlert>()
  /** How many alerts were read. */
  const [readCount, setReadCount] = useState(0)

  const chooseAlert = (): BannerAlert | undefined => {
    const [error] = errors
    if (error !== undefined) return { type: 'error', message: error }
    if (readAlert && !(isQuiet && readAlert.type === 'success')) return readAlert
    const [success] = successes
    return success === undefined || isQuiet ? undefined : { type: 'success', message: success }
  }
  const alert = chooseAlert()
  const isRead = alert === readAlert
  // What takes the place of an alert that was read does so for good.
  if (!isRead && readAlert) setReadAlert(undefined)

  const removeFromStore = ({ type, message }: BannerAlert) => {
    // Several quick presses on a button that fails cause the same error, which is shown only once.
    if (type === 'error') dispatch(dismissMultipleErrorAlerts(errors.filter(error => error === message)))
    else dispatch(dismissMultipleSuccessAlerts([message]))
    setReadCount(readCount + 1)
  }

  const onRead = useEffectEvent(() => {
    if (!alert || isInBackground()) return
    removeFromStore(alert)
    setReadAlert(alert)
  })
  // Errors that come together are shown in turn, each for its full time. So the first stays in the store until its banner has closed.
  const isNextErrorWaiting = errors.some(error => error !== errors[0])
  /** Each alert needs a new banner, even if the text is the same. */
  const key = alert && `${isRead ? readCount : readCount + 1} ${alert.type} ${alert.message}`
  useEffect(() => {
    if (isRead || isNextErrorWaiting) return undefined
    const timer = setTimeout(onRead, READ_AFTER_MS)
    return () => clearTimeout(timer)
  }, [key, isRead, isNextErrorWaiting])

  // When the person returns to the app, a success would seem to be about what they do then.
  useEffect(() => {
    if (successes.length && isInBackground()) dispatch(dismissMultipleSuccessAlerts(successes))
  }, [successes, dispatch])

  useEffect(() => {
    const ignored = allErrors.filter(isIgnored)
    if (ignored.length) dispatch(dismissMultipleErrorAlerts(ignored))
  }, [allErrors, dispatch])

  if (!alert) return null
  const onClosed = () => {
    if (!isRead) removeFromStore(alert)
    setReadAlert(undefined)
  }
  return <Banner key={key} alert={alert} onClosed={onClosed} />
}

/** Shows the alerts in a banner, one after the other. A logout ends the banner, so that the next person doesn't read what this one did. */
export const DropdownAlerts = () => <SessionAlerts key={useSelector(selectLoggedOutAt)} />
