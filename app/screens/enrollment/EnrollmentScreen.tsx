import { type ScreenProps, useAppeared, useIsVisible } from '@zelto/platform/navigation'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useState } from 'react'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
import { reportProgramError } from '../../api/apiError'
import { LoadedPage } from '../../components/layout/LoadedPage'
import {
  navigateToBasicInformationScreen,
  navigateToEnrollmentStatusScreen,
  navigateToSmsVerification,
} from '../../navigation/enrollmentStack'
import { FULL_LOADING_ENROLLMENT_DATA_ROOT } from '../../navigation/layouts'
import { useMainScreen } from '../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { type AsyncAction } from '../../store/actions'
import { useDispatch } from '../../store/hooks'
import { selectEnrollmentData } from '../../store/slices/enrollment'
import { nextStep } from './nextStep'

const openNextStep = (): AsyncAction => (_dispatch, getState) => {
  const data = selectEnrollmentData(getState())
  switch (nextStep(data)) {
    case 'code':
      void navigateToSmsVerification({ mobile: data.user?.primaryPhone })
      break
    case 'basicInformation':
      void navigateToBasicInformationScreen()
      break
    case 'status':
      void navigateToEnrollmentStatusScreen()
      break
    default:
      // Nothing is left to do before the tabs. The loading screen replaces this one, and finds out what the applicant gets: the
      // tabs, or the page that leads to the website.
      void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
  }
}

/**
 * Leads an applicant through the first steps, such as the code for their phone number and the basic information. Each step is
 * a screen that opens above this one. When a step closes, this screen comes into view, loads the applicant's records again and
 * opens the next step. People only see its spinner, or an error with "Try Again".
 */
const EnrollmentScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const isVisible = useLatest(useIsVisible())
  const isUnmounted = useIsUnmounted()
  const [hasFailed, setFailed] = useState(false)

  const loadAndOpenNextStep = async () => {
    setFailed(false)
    try {
      await dispatch(loadEnrollmentStatuses())
      // Another screen may have opened while the records were loading.
      if (isVisible.current && !isUnmounted()) dispatch(openNextStep())
    } catch (thrown) {
      reportProgramError(thrown)
      setFailed(true)
    }
  }
  useAppeared(() => void loadAndOpenNextStep())

  return (
    <LoadedPage isLoading={!hasFailed} hasFailed={hasFailed} tryAgain={() => void loadAndOpenNextStep()}>
      {null}
    </LoadedPage>
  )
}
EnrollmentScreen.options = { topBar: { visible: false } }

export default EnrollmentScreen
