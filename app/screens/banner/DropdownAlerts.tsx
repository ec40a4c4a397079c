import { isInBackground } from '@zelto/platform/appState'
import { useOpenModalIds } from '@zelto/platform/navigation'
import { useCallback, useEffect, useEffectEvent, useReducer, useRef } from 'react'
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
import { changeBanners, NO_BANNERS, unreadSuccesses } from './bannerQueue'

const STAGGER_MS = 100

/** The forms for readings. No banner covers the title of one to say that the reading before was sent. */
const FORMS: string[] = Object.values(BIOMARKERS).map(({ formId }) => formId)

/** Some errors are removed from the store without being shown. */
const isForPeople = (text: string) => text !== OFFLINE_ERROR_MESSAGE && !text.includes(INVARIANT_VIOLATION)

/**
 * Takes the alerts out of the store and shows them one after the other. A logout empties the banner. Over a form for a
 * reading it shows only errors.
 */
export const DropdownAlerts = () => {
  const dispatch = useDispatch()
  const successes = useSelector(selectAlertSuccesses)
  const errors = useSelector(selectAlertErrors)
  const session = useSelector(selectLoggedOutAt)
  const currentSession = useRef(session)
  const [queue, change] = useReducer(changeBanners, NO_BANNERS)
  const close = useCallback(() => change({ type: 'closed', at: Date.now() }), [])
  const isFormOpen = useOpenModalIds().some(id => FORMS.includes(id))

  // Comes before the alerts, which may already say why the session has ended.
  useEffect(() => {
    if (currentSession.current !== session) change({ type: 'logged out' })
    currentSession.current = session
  }, [session])

  const enqueue = useCallback((type: BannerAlert['type'], texts: string[]) => {
    const { current } = currentSession
    texts.forEach((message, index) => {
      if (type === 'success' || isForPeople(message))
        setTimeout(() => {
          if (currentSession.current === current)
            change({ type: 'added', alert: { type, message }, at: Date.now() })
        }, index * STAGGER_MS)
    })
  }, [])

  const makeRoomForForm = useEffectEvent(() => {
    // They wait in the store, where the next reading of a kind takes away what is told of the one before.
    for (const text of unreadSuccesses(queue, Date.now())) dispatch(alertSuccess(text))
    change({ type: 'form opened' })
  })
  useEffect(() => {
    if (isFormOpen) makeRoomForForm()
  }, [isFormOpen])

  useEffect(() => {
    // In the background Android's timers stop, so the banner would learn of it only at the return. That is too late.
    const isLate = isInBackground()
    // The others wait until the form is closed.
    if (!successes.length || (isFormOpen && !isLate)) return
    dispatch(dismissMultipleSuccessAlerts(successes))
    if (!isLate) enqueue('success', successes)
  }, [successes, isFormOpen, dispatch, enqueue])

  useEffect(() => {
    if (!errors.length) return
    dispatch(dismissMultipleErrorAlerts(errors))
    enqueue('error', errors)
  }, [errors, dispatch, enqueue])

  const [first] = queue.alerts
  return first ? <Banner key={first.key} alert={first} onClosed={close} /> : null
}
