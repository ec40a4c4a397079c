import { DMOCLowGlucose, HighGlucoseEmergency } from '@zelto/experiences/safetyFeedback/pages'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { glucoseGuidance } from '../../navigation/biomarkerModals'
import { useModalScreen } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { type GlucoseDanger } from '../../readings/QueuedReading'
import { GlucoseGuidance } from './GlucoseGuidance'
import { useReopenAfterLogin } from './useReopenAfterLogin'

interface Props extends ScreenProps {
  danger?: GlucoseDanger
  /** When another value has called for it while it was open. */
  renewedAt?: number
}

/** Opens by itself if glucose that is low, or above 400, was entered and the programme doesn't answer in time. */
const GlucoseGuidanceModal = ({ componentId, danger = 'low', renewedAt }: Props) => {
  useModalScreen(componentId)
  useReopenAfterLogin(glucoseGuidance(danger), renewedAt)
  useBlockedBack(true)
  // Only the programme knows who takes a medicine of concern, so everybody is told what is safe with one.
  const Guidance = danger === 'high' ? HighGlucoseEmergency : DMOCLowGlucose
  return (
    // The page is drawn anew for another danger, or a press that was meant for the first would close the second.
    <GlucoseGuidance key={danger}>
      <Guidance values={[]} nextScreen={useCloseScreen()} />
    </GlucoseGuidance>
  )
}
GlucoseGuidanceModal.options = { topBar: { visible: false } }

export default GlucoseGuidanceModal
