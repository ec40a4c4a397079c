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
  // This has to be a layout effect. When the patient logs out, the cards below unmount, and the cleanup of their `useEffect`
  // sends what is still marked, unless `host` has another patient by then. React runs layout effects before such cleanups.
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
