import { DMOCLowGlucose, HighGlucoseEmergency } from '@zelto/experiences/safetyFeedback/pages'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { glucoseGuidance, type GlucoseGuidanceProps } from '../../navigation/biomarkerModals'
import { useModalScreen } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { GuidancePage } from './GuidancePage'
import { useCloseStaleGuidance } from './useCloseStaleGuidance'
import { useReopenAfterLogin } from './useReopenAfterLogin'

interface Props extends ScreenProps, GlucoseGuidanceProps {
  /** The time of the latest dangerous value that was entered while the modal was open already. */
  renewedAt?: number
}

/**
 * Says what to do about a glucose value that is low or above 400. The app opens this modal if the programme's response doesn't come in
 * time.
 */
const GlucoseGuidanceModal = ({ componentId, danger = 'low', values = [], renewedAt }: Props) => {
  useModalScreen(componentId)
  useReopenAfterLogin(glucoseGuidance(danger, values))
  useCloseStaleGuidance(renewedAt)
  useBlockedBack(true)
  // With some diabetes medicines (DMOC), low glucose is more dangerous. The app doesn't know who takes one, so everybody gets the
  // guidance for these patients.
  const Guidance = danger === 'high' ? HighGlucoseEmergency : DMOCLowGlucose
  return (
    // With another key, the page for another danger starts anew. So a press meant for the previous page can't close it.
    <GuidancePage key={danger}>
      <Guidance values={values} nextScreen={useCloseScreen()} />
    </GuidancePage>
  )
}
GlucoseGuidanceModal.options = { topBar: { visible: false } }

export default GlucoseGuidanceModal
