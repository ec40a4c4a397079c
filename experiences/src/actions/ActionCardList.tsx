import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useContext, useEffect, useLayoutEffect, useRef } from 'react'
import { type CardListCallbacks, type CardListHost } from './CardListHost'
import { type ActionCardsProps, PatientActionCards } from './PatientActionCards'

type Props = ActionCardsProps & CardListCallbacks

/**
 * The actions that the care team has assigned to the patient, as cards on which they are completed. Shows nothing while
 * nobody is logged in.
 */
export const ActionCardList = (props: Props) => {
  const surroundingContext = useContext(ZeltoContextComponents)
  const context = props.context ?? surroundingContext

  // A ref, so that the list always uses the latest callbacks and clients.
  const latestHost: CardListHost = { ...context, ...props }
  const host = useRef(latestHost)
  // A layout effect, because `host` has to know of a logout before the cards below unmount and send what is still marked: with
  // another patient in `host`, `createPatientRequest` sends nothing. React runs layout effects before the cleanup of a `useEffect`.
  useLayoutEffect(() => {
    host.current = latestHost
  })

  const { gqlClient, zeltoId } = context
  const hasSession = !!gqlClient && !!zeltoId
  useEffect(() => {
    // Without a session nothing is loaded, so the screen doesn't have to wait.
    if (!hasSession) host.current.doneLoading?.()
  }, [hasSession])
  return hasSession && <PatientActionCards key={zeltoId} {...props} host={host} />
}
