import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent } from 'react'
import PATabLoadingOverlay from '../../../components/notices/PATabLoadingOverlay'
import { useMainScreen } from '../../../navigation/screenTracking'
import { useDispatch } from '../../../store/hooks'
import { startTreatment } from './startTreatment'

/** Opened by the card that starts the treatment. */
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
