import { type ContentSearchClient, type RestClient } from '@zelto/components/context/clients'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { device } from '@zelto/platform/device'
import { designTokens } from '@zelto/tokens/designTokens'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { type ReactNode, useEffect } from 'react'
import { ZeltoLaunchDarklyClient } from '../flags/flagClient'
import { identifyIfChanged } from '../flags/identifyPerson'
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
import { patientClientOf } from './patientClientOf'
import { useTranslatedShell } from './useTranslatedShell'

interface Props {
  /** Screens before the login have none of these three clients, and don't load their code. */
  gqlClient?: GraphQLClient
  enrollmentClient?: RestClient
  algoliaClient?: ContentSearchClient
  children: ReactNode
}

/** Provides a screen with what the component library needs: the theme, the person's language and the shared clients. */
export const ZeltoContextProvider = ({ gqlClient, enrollmentClient, algoliaClient, children }: Props) => {
  const client = patientClientOf(useSelector(selectAuthToken), useSelector(selectWebsiteURL))
  const zeltoId = useSelector(selectZeltoId)
  const language = useSelector(selectShownLanguage)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const subtype = useSelector(selectUserParticipantSubtype)
  useEffect(() => identifyIfChanged({ zeltoId, plan, subtype }))
  useTranslatedShell(language)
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
      // Nothing needs the time zone before the login, and the first call takes 25 ms, which would delay the start of the app.
      timezone={zeltoId ? device.getTimeZone() : undefined}
    >
      {children}
    </ZeltoContext>
  )
}
