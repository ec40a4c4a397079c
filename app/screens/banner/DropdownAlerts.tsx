import { isInBackground } from '@zelto/platform/appState'
import { useOpenModalIds } from '@zelto/platform/navigation'
import { useCallback, useEffect, useEffectEvent, useReducer } from 'react'
import { modalKindOf } from '../../navigation/modalTable'
import { BIOMARKERS } from '../../readings/biomarkers'
import {
  alertSuccess,
  dismissMultipleErrorAlerts,
  dismissMultipleSuccessAlerts,
} from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  INVARIANT_VIOLATION,
  OFFLINE_ERROR_MESSAGE,
  selectAlertErrors,
  selectAlertSuccesses,
} from '../../store/slices/alerts'
import { selectLoggedOutAt } from '../../store/slices/auth'
import { Banner, type BannerAlert } from './Banner'
import { changeBannerQueue, EMPTY_QUEUE, unreadSuccesses } from './bannerQueue'

// The way of an alert, from the code that reports something to the person:
//
// 1. `alertError` or `alertSuccess` adds it to the store.
// 2. This component moves it from the store to its queue, so that the banner shows one alert after the other.
// 3. `Banner` shows the first alert of the queue. Once it has closed, the alert is removed.
//
// Successes don't appear above the form for a reading, because they would cover its title, nor above a question or guidance about a
// reading, because they would seem to praise a dangerous value. They wait in the store until that modal is closed. If the person submits
// another reading of the same kind meanwhile, `submitReadings.ts` removes the success of the earlier one.

/** Alerts that arrive at the same time join the queue this long after each other. */
const STAGGER_MS = 100

const FORM_IDS: string[] = Object.values(BIOMARKERS).map(({ formId }) => formId)

/** Whether no success appears above a modal. */
const isQuietModal = (id: string) => FORM_IDS.includes(id) || !!modalKindOf(id).mustBeRead

/** Whether the banner ignores an alert: `slices/alerts.ts` says why. */
const isIgnored = ({ type, message }: BannerAlert) =>
  type === 'error' && (message === OFFLINE_ERROR_MESSAGE || message.includes(INVARIANT_VIOLATION))

/** Shows the alerts of one session. */
const SessionAlerts = () => {
  const dispatch = useDispatch()
  const successes = useSelector(selectAlertSuccesses)
  const errors = useSelector(selectAlertErrors)
  const isQuiet = useOpenModalIds().some(isQuietModal)
  const [queue, changeQueue] = useReducer(changeBannerQueue, EMPTY_QUEUE)
  const onClosed = useCallback(() => changeQueue({ type: 'closed', now: Date.now() }), [])

  const enqueue = useCallback((type: BannerAlert['type'], messages: string[]) => {
    messages.forEach((message, index) => {
      const alert = { type, message }
      if (isIgnored(alert)) return
      setTimeout(() => changeQueue({ type: 'added', alert, now: Date.now() }), index * STAGGER_MS)
    })
  }, [])

  // When such a modal opens, successes may be in the queue already. Those that nobody has read go back to the store.
  const postponeSuccesses = useEffectEvent(() => {
    for (const text of unreadSuccesses(queue, Date.now())) dispatch(alertSuccess(text))
    changeQueue({ type: 'quiet modal opened' })
  })
  useEffect(() => {
    if (isQuiet) postponeSuccesses()
  }, [isQuiet])

  useEffect(() => {
    if (!successes.length) return
    // A success is dropped if the app is in the background. When the person returns, it would seem to be about what they do
    // then.
    const isDropped = isInBackground()
    if (isQuiet && !isDropped) return
    dispatch(dismissMultipleSuccessAlerts(successes))
    if (!isDropped) enqueue('success', successes)
  }, [successes, isQuiet, dispatch, enqueue])

  useEffect(() => {
    if (!errors.length) return
    dispatch(dismissMultipleErrorAlerts(errors))
    enqueue('error', errors)
  }, [errors, dispatch, enqueue])

  const [first] = queue.alerts
  return first ? <Banner key={first.key} alert={first} onClosed={onClosed} /> : null
}

/**
 * Moves the alerts from the store to a queue, and shows them in a banner, one after the other. A logout removes the queue with
 * the component, so that the next person doesn't read the alerts of this one.
 */
export const DropdownAlerts = () => <SessionAlerts key={useSelector(selectLoggedOutAt)} />
