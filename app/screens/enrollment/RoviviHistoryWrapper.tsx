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

/** Where a flow leads when it ends: to the second part of the health history, or otherwise back to the previous screen. */
const navigateTo = (target?: string) => {
  if (target === ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID) void navigateToEnrollmentRoviviProfile()
  // Rejects on the first screen of the stack, where there is nothing to go back to.
  else navigateBackTodayStack().catch(noop)
}

/**
 * Today may have loaded its cards before the back end knew that a flow had ended. It loads them again whenever this time
 * changes.
 */
const reloadCards = () => void currentStore().dispatch(setSanityLastRefreshedAt(Date.now()))

/**
 * Functions that send requests to the enrollment portal ("EP") until the current session ends, and reject from then on. A flow
 * may still have something to send after a logout. If another person has logged in by then, it would get into their record.
 */
const createSessionRequests = () => {
  const isSameSession = sessionCheck(currentStore().getState)
  const throwIfEnded = () => {
    if (!isSameSession()) throw new Error('The session has ended')
  }
  const inSession =
    <Args extends unknown[]>(send: (...args: Args) => Promise<any>) =>
    async (...args: Args) => {
      throwIfEnded()
      const response = await send(...args)
      throwIfEnded()
      return response
    }
  return {
    requests: { epGet: inSession(epGet), epPost: inSession(epPost), epPatch: inSession(epPatch) },
    hasEnded: () => !isSameSession(),
  }
}

/**
 * Provides all that the flows of the enrollment need from the app, such as requests, navigation and the applicant's records.
 * The websites have the same flows, with providers of their own. Wrap each flow in it: the health history, the insurance and
 * the visit.
 */
export const RoviviHistoryWrapper = ({ children }: { children: ReactNode }) => {
  const [{ requests, hasEnded }] = useState(createSessionRequests)
  const env = useSelector(selectUrlEnvironment)
  return (
    // The app's `epGet` and its siblings log the person out by themselves after a 401.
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
