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
 * Completes the card that asks an applicant to book the visit to a provider, if the visit is booked already. Normally the
 * screen of the visit completes this card after the booking, but its request may have failed, or the app was closed before it
 * was sent.
 *
 * `cards` are those on Today, or undefined while they load. If the request of this hook fails, too, the next list of cards
 * leads to another one.
 */
export const useVisitCheckOff = (cards: ActionListEntry[] | undefined) => {
  const dispatch = useDispatch()
  const zeltoId = useSelector(selectZeltoId)
  const hpVisitStatus = useSelector(selectOpsTasks)?.hp?.visit?.hpVisitTaskStatus
  const isBooked = isVisitScheduled(hpVisitStatus)
  /** The card that was completed last. It may also be in the next list, if that was loaded at the same time. */
  const completedId = useRef<string>(undefined)

  useEffect(() => {
    if (!isBooked || !zeltoId) return
    const actions = cards?.map(({ singleAction }) => singleAction)
    const id = actions?.find(action => action?.slug === SCHEDULE_HP_ACTION)?.backendId
    if (!id || id === completedId.current) return

    // Today loads its cards again whenever this time changes.
    const reloadCards = () => dispatch(setSanityLastRefreshedAt(Date.now()))
    completedId.current = id
    // The back end wants the person's time zone, but gets UTC for all cards of the enrollment (`actionCalls.ts`).
    completePatientAction(graphqlClient, zeltoId, id, 'UTC')
      .then(reloadCards)
      .catch(error => {
        completedId.current = undefined
        captureException(error)
      })
  }, [dispatch, zeltoId, isBooked, cards])
}
