import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { device } from '@zelto/platform/device'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactNode, useEffect } from 'react'
import { graphqlClient } from '../api/graphqlClient'
import { ZeltoLaunchDarklyClient } from '../flags/flagClient'
import { useSelector } from '../store/hooks'
import { selectAuthToken } from '../store/slices/auth'
import { selectWebsiteURL } from '../store/slices/config'
import {
  selectCurrentPlanDefinitionName,
  selectPreferredLanguage,
  selectUserParticipantSubtype,
  selectZeltoId,
} from '../store/slices/user'
import { analyticsClient } from './analyticsClient'
import { clientOf, identifyOnce } from './sessionClients'

/** Gives a screen what the component library needs: the theme, the person's language and the shared clients. */
export const ZeltoContextProvider = ({ children }: { children: ReactNode }) => {
  const client = clientOf(useSelector(selectAuthToken), useSelector(selectWebsiteURL))
  const zeltoId = useSelector(selectZeltoId)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const subtype = useSelector(selectUserParticipantSubtype)
  useEffect(() => identifyOnce(zeltoId, plan, subtype))
  return (
    <ZeltoContext
      theme={designTokens.base}
      locale={useSelector(selectPreferredLanguage)}
      client={client}
      gqlClient={graphqlClient}
      analyticsClient={analyticsClient}
      launchDarkly={ZeltoLaunchDarklyClient}
      zeltoId={zeltoId ?? ''}
      timezone={device.getTimeZone()}
    >
      {children}
    </ZeltoContext>
  )
}
