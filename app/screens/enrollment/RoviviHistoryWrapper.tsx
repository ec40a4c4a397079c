import { ActionsProvider } from '@zelto/experiences/contexts/ActionsContext'
import { ApplicantTaskProvider } from '@zelto/experiences/contexts/ApplicantTaskContext'
import { FeatureFlagProvider } from '@zelto/experiences/contexts/FeatureFlagContext'
import { FormSchemaProvider } from '@zelto/experiences/contexts/FormSchemaContext'
import { NavigationProvider } from '@zelto/experiences/contexts/NavigationContext'
import { RequestProvider } from '@zelto/experiences/contexts/RequestContext'
import { RoviviHistoryProvider } from '@zelto/experiences/contexts/RoviviHistoryContext'
import { noop } from '@zelto/utils/noop'
import { type ReactNode } from 'react'
import { epGet, epPatch, epPost } from '../../actions/enrollmentClient'
import { ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID } from '../../navigation/screenIds'
import { navigateBackTodayStack, navigateToEnrollmentRoviviProfile } from '../../navigation/todayStack'
import { useSelector } from '../../store/hooks'
import { selectUrlEnvironment } from '../../store/slices/config'
import { useEnrollmentContext } from './EnrollmentContext'

const navigateTo = (target?: string) => {
  if (target === ENROLLMENT_ROVIVI_PROFILE_SCREEN_ID) void navigateToEnrollmentRoviviProfile()
  // It rejects on the first screen of the stack, where there is nothing to go back to.
  else navigateBackTodayStack().catch(noop)
}

/** Gives the flows of the enrollment all that differs between the app and the websites. */
export const RoviviHistoryWrapper = ({ children }: { children: ReactNode }) => (
  // The enrollment client itself ends the session when it has to.
  <RequestProvider epGet={epGet} epPost={epPost} epPatch={epPatch} on401Exception={noop}>
    <ApplicantTaskProvider>
      <FormSchemaProvider>
        <FeatureFlagProvider>
          <ActionsProvider env={useSelector(selectUrlEnvironment)}>
            <NavigationProvider navigateTo={navigateTo}>
              <RoviviHistoryProvider enrollment={useEnrollmentContext()}>{children}</RoviviHistoryProvider>
            </NavigationProvider>
          </ActionsProvider>
        </FeatureFlagProvider>
      </FormSchemaProvider>
    </ApplicantTaskProvider>
  </RequestProvider>
)
