import { type ContentSearchClient, type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { device } from '@zelto/platform/device'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type ReactNode, useEffect } from 'react'
import { ZeltoLaunchDarklyClient } from '../flags/flagClient'
import { useSelector } from '../store/hooks'
import { selectAuthToken } from '../store/slices/auth'
import { selectWebsiteURL } from '../store/slices/config'
import { selectShownLanguage } from '../store/slices/enrollment'
import {
  selectCurrentPlanDefinitionName,
  selectUserParticipantSubtype,
  selectZeltoId,
} from '../store/slices/user'
import { analyticsClient } from './analyticsClient'
import { clientOf, identifyOnce } from './sessionClients'
import { useShellWords } from './useShellWords'

interface Props {
  /** Absent on screens without a session, which don't load these clients. */
  gqlClient?: GraphQLClient
  enrollmentClient?: RestClient
  algoliaClient?: ContentSearchClient
  children: ReactNode
}

/** Gives a screen what the component library needs: the theme, the person's language and the shared clients. */
export const ZeltoContextProvider = ({ gqlClient, enrollmentClient, algoliaClient, children }: Props) => {
  const client = clientOf(useSelector(selectAuthToken), useSelector(selectWebsiteURL))
  const zeltoId = useSelector(selectZeltoId)
  const language = useSelector(selectShownLanguage)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const subtype = useSelector(selectUserParticipantSubtype)
  useEffect(() => identifyOnce(zeltoId, plan, subtype))
  useShellWords(language)
  return (
    <ZeltoContext
      theme={designTokens.base}
      locale={language}
      client={client}
      gqlClient={gqlClient}
      enrollmentClient={enrollmentClient}
      algoliaClient={algoliaClient}
      analyticsClient={analyticsClient}
      launchDarkly={ZeltoLaunchDarklyClient}
      zeltoId={zeltoId ?? ''}
      // Not needed before the login, and the first call would delay the start of the app by 25 ms.
      timezone={zeltoId ? device.getTimeZone() : undefined}
    >
      {children}
    </ZeltoContext>
  )
}
