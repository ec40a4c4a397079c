import { useCallback, useEffect, useState } from 'react'
import { dismissMultipleErrorAlerts, dismissMultipleSuccessAlerts } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  INVARIANT_VIOLATION,
  OFFLINE_ERROR_MESSAGE,
  selectAlertErrors,
  selectAlertSuccesses,
} from '../../store/slices/alerts'
import { Banner, type BannerAlert } from './Banner'

const STAGGER_MS = 100

/** Some errors are removed from the store without being shown. */
const isForPeople = (text: string) => text !== OFFLINE_ERROR_MESSAGE && !text.includes(INVARIANT_VIOLATION)

type Alert = BannerAlert & { key: number }

/** An error is shown at once. A success that it interrupts comes back after it. */
const withAlert = (queue: Alert[], alert: Alert) =>
  alert.type === 'error' && queue[0]?.type === 'success' ? [alert, ...queue] : [...queue, alert]

/** Takes the alerts out of the store and shows them one after the other. */
export const DropdownAlerts = () => {
  const dispatch = useDispatch()
  const successes = useSelector(selectAlertSuccesses)
  const errors = useSelector(selectAlertErrors)
  const [queue, setQueue] = useState<Alert[]>([])
  const close = useCallback(() => setQueue(([, ...rest]) => rest), [])

  const enqueue = useCallback((type: BannerAlert['type'], texts: string[]) => {
    texts.forEach((message, index) => {
      if (type === 'success' || isForPeople(message))
        setTimeout(
          () => setQueue(before => withAlert(before, { type, message, key: Math.random() })),
          index * STAGGER_MS,
        )
    })
  }, [])

  useEffect(() => {
    if (!successes.length) return
    dispatch(dismissMultipleSuccessAlerts(successes))
    enqueue('success', successes)
  }, [successes, dispatch, enqueue])

  useEffect(() => {
    if (!errors.length) return
    dispatch(dismissMultipleErrorAlerts(errors))
    enqueue('error', errors)
  }, [errors, dispatch, enqueue])

  const [first] = queue
  return first ? <Banner key={first.key} alert={first} onClosed={close} /> : null
}
