import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent } from 'react'
import PATabLoadingOverlay from '../../../components/notices/PATabLoadingOverlay'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useDispatch } from '../../../store/hooks'
import { startTreatment } from './startTreatment'

/** Makes the applicant a patient. Opened by the card on Today that starts the treatment; shows only a spinner. */
const EnrollmentApplicantTransitionScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const close = useCloseScreen()
  const start = useEffectEvent(() => dispatch(startTreatment(close)))
  useEffect(() => void start(), [])
  return <PATabLoadingOverlay />
}
EnrollmentApplicantTransitionScreen.options = { topBar: { visible: false } }

export default EnrollmentApplicantTransitionScreen
