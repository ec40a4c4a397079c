import { completePatientAction } from '@zelto/experiences/actions/markAction'
import { type ActionListEntry } from '@zelto/experiences/actions/SingleAction'
import { SCHEDULE_HP_ACTION } from '@zelto/experiences/contexts/enrollmentActions'
import { isVisitScheduled } from '@zelto/experiences/enrollmentCallouts/stepStatuses'
import { captureException } from '@zelto/platform/crashReporter'
import { useEffect, useRef } from 'react'
import { graphqlClient } from '../../../api/graphqlClient'
import { setSanityLastRefreshedAt } from '../../../store/creators/appState'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectOpsTasks } from '../../../store/slices/enrollment'
import { selectZeltoId } from '../../../store/slices/user'

/**
 * Checks off the card that asks for a visit which is booked already: the call for that was lost, or the app closed before.
 * If this call is lost, too, the next cards that are loaded bring another one.
 */
export const useVisitCheckOff = (actions?: ActionListEntry[]) => {
  const dispatch = useDispatch()
  const zeltoId = useSelector(selectZeltoId)
  const hpVisitStatus = useSelector(selectOpsTasks)?.hp?.visit?.hpVisitTaskStatus
  const isBooked = isVisitScheduled(hpVisitStatus)
  const checkedOff = useRef<string>(undefined)
  useEffect(() => {
    const card = actions?.find(({ singleAction }) => singleAction?.slug === SCHEDULE_HP_ACTION)?.singleAction
    const id = isBooked && card?.backendId
    if (!zeltoId || !id || id === checkedOff.current) return
    checkedOff.current = id
    completePatientAction(graphqlClient, zeltoId, id, 'UTC')
      .then(() => dispatch(setSanityLastRefreshedAt(Date.now())))
      .catch(error => {
        checkedOff.current = undefined
        captureException(error)
      })
  }, [dispatch, zeltoId, isBooked, actions])
}
