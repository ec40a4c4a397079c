import { type ScreenProps, useAppeared, useIsVisible } from '@zelto/platform/navigation'
import { useIsUnmounted } from '@zelto/ui-kit/hooks/useIsUnmounted'
import { useLatest } from '@zelto/ui-kit/hooks/useLatest'
import { useState } from 'react'
import { loadEnrollmentStatuses } from '../../actions/loadEnrollmentStatuses'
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
  const step = nextStep(data)
  if (step === 'code') void navigateToSmsVerification({ mobile: data.user?.primaryPhone })
  else if (step === 'basicInformation') void navigateToBasicInformationScreen()
  else if (step === 'status') void navigateToEnrollmentStatusScreen()
  else void setRootWithPropsAndUpdateNavigationService(FULL_LOADING_ENROLLMENT_DATA_ROOT)
}

/**
 * Lies below the first steps of an applicant. Each time that it comes into view, because one of them is done, it finds out
 * which one is next.
 */
const EnrollmentScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const isVisible = useLatest(useIsVisible())
  const isUnmounted = useIsUnmounted()
  const [hasFailed, setFailed] = useState(false)
  const goOn = async () => {
    setFailed(false)
    try {
      await dispatch(loadEnrollmentStatuses())
      if (isVisible.current && !isUnmounted()) dispatch(openNextStep())
    } catch {
      setFailed(true)
    }
  }
  useAppeared(() => void goOn())
  return (
    <LoadedPage isLoading={!hasFailed} hasFailed={hasFailed} tryAgain={() => void goOn()}>
      {null}
    </LoadedPage>
  )
}
EnrollmentScreen.options = { topBar: { visible: false } }

export default EnrollmentScreen
