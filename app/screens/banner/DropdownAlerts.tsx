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

const BETWEEN_TWO_MS = 100

/** Some errors are removed from the store without being shown. */
const isForPeople = (text: string) => text !== OFFLINE_ERROR_MESSAGE && !text.includes(INVARIANT_VIOLATION)

/** Takes the alerts out of the store and shows them one after the other. */
export const DropdownAlerts = () => {
  const dispatch = useDispatch()
  const successes = useSelector(selectAlertSuccesses)
  const errors = useSelector(selectAlertErrors)
  const [waiting, setWaiting] = useState<(BannerAlert & { key: number })[]>([])
  const close = useCallback(() => setWaiting(([, ...rest]) => rest), [])

  const handOver = useCallback((type: BannerAlert['type'], texts: string[]) => {
    texts.forEach((message, place) => {
      if (type === 'success' || isForPeople(message))
        setTimeout(
          () => setWaiting(before => [...before, { type, message, key: Math.random() }]),
          place * BETWEEN_TWO_MS,
        )
    })
  }, [])

  useEffect(() => {
    if (!successes.length) return
    dispatch(dismissMultipleSuccessAlerts(successes))
    handOver('success', successes)
  }, [successes, dispatch, handOver])

  useEffect(() => {
    if (!errors.length) return
    dispatch(dismissMultipleErrorAlerts(errors))
    handOver('error', errors)
  }, [errors, dispatch, handOver])

  const [first] = waiting
  return first ? <Banner key={first.key} alert={first} onClosed={close} /> : null
}
