import { ActionsProvider } from '@zelto/experiences/contexts/ActionsContext'
import { ApplicantTaskProvider } from '@zelto/experiences/contexts/ApplicantTaskContext'
import { FeatureFlagProvider } from '@zelto/experiences/contexts/FeatureFlagContext'
import { STREAMLINED_ACCELERATED_VARIANT } from '@zelto/experiences/contexts/featureFlags'
import { FormSchemaProvider } from '@zelto/experiences/contexts/FormSchemaContext'
import { NavigationProvider } from '@zelto/experiences/contexts/NavigationContext'
import { RequestProvider } from '@zelto/experiences/contexts/RequestContext'
import { RoviviHistoryProvider } from '@zelto/experiences/contexts/RoviviHistoryContext'
import { noop } from '@zelto/utils/noop'
import { type ReactNode, useState } from 'react'
import { epGet, epPatch, epPost } from '../../actions/enrollmentClient'
import { sessionCheck } from '../../actions/sessionCheck'
import { ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID } from '../../navigation/screenIds'
import { navigateBackTodayStack, navigateToEnrollmentRoviviProfile } from '../../navigation/todayStack'
import { setSanityLastRefreshedAt } from '../../store/creators/appState'
import { currentStore } from '../../store/currentStore'
import { useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'
import { useEnrollmentContext } from './EnrollmentContext'

const navigateTo = (target?: string) => {
  if (target === ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID) void navigateToEnrollmentRoviviProfile()
  // It rejects on the first screen of the stack, where there is nothing to go back to.
  else navigateBackTodayStack().catch(noop)
}

/** Today may have loaded its cards before the back end had heard of the end of a flow. */
const reloadCards = () => void currentStore().dispatch(setSanityLastRefreshedAt(Date.now()))

/**
 * The calls of a flow, as long as the session lasts in which it was opened. Whatever it has still to send after that would
 * go out in the name of somebody else.
 */
const callsOfSession = () => {
  const isSameSession = sessionCheck(currentStore().getState)
  const check = () => {
    if (!isSameSession()) throw new Error('The session has ended')
  }
  const bound =
    <Args extends unknown[]>(call: (...args: Args) => Promise<any>) =>
    async (...args: Args) => {
      check()
      const answer = await call(...args)
      check()
      return answer
    }
  return {
    requests: { epGet: bound(epGet), epPost: bound(epPost), epPatch: bound(epPatch) },
    hasEnded: () => !isSameSession(),
  }
}

/** Gives the flows of the enrollment all that differs between the app and the websites. */
export const RoviviHistoryWrapper = ({ children }: { children: ReactNode }) => {
  const [{ requests, hasEnded }] = useState(callsOfSession)
  const env = useSelector(selectUrlEnvironment)
  return (
    // The enrollment client itself ends the session when it has to.
    <RequestProvider {...requests} on401Exception={noop}>
      <ApplicantTaskProvider>
        <FormSchemaProvider>
          <FeatureFlagProvider variant={STREAMLINED_ACCELERATED_VARIANT}>
            <ActionsProvider env={env} onChange={reloadCards} hasEnded={hasEnded}>
              <NavigationProvider navigateTo={navigateTo}>
                <RoviviHistoryProvider enrollment={useEnrollmentContext()}>{children}</RoviviHistoryProvider>
              </NavigationProvider>
            </ActionsProvider>
          </FeatureFlagProvider>
        </FormSchemaProvider>
      </ApplicantTaskProvider>
    </RequestProvider>
  )
}
