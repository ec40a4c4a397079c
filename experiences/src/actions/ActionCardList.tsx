import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useContext, useEffect, useLayoutEffect, useRef } from 'react'
import { type CardListCallbacks, type CardListHost } from './CardListHost'
import { type ActionCardsProps, PatientActionCards } from './PatientActionCards'

type Props = ActionCardsProps & CardListCallbacks

/**
 * The actions that the care team has assigned to the patient, as cards on which they are completed. Shows nothing while nobody is
 * logged in.
 */
export const ActionCardList = (props: Props) => {
  const sharedValues = useContext(ZeltoContextComponents)
  const { gqlClient, zeltoId } = props.context ?? sharedValues

  // The list calls the latest callbacks and clients, also long after the render in which it was created.
  const latestHost: CardListHost = { ...(props.context ?? sharedValues), ...props }
  const host = useRef(latestHost)
  // A layout effect, so that it runs before the cards close after a logout. They see by `zeltoId` that they can't send any more.
  useLayoutEffect(() => {
    host.current = latestHost
  })

  const hasSession = !!gqlClient && !!zeltoId
  useEffect(() => {
    // Without a session nothing is loaded, so the screen doesn't have to wait.
    if (!hasSession) host.current.doneLoading?.()
  }, [hasSession])
  return hasSession && <PatientActionCards key={zeltoId} {...props} host={host} />
}
