import {
  DMOCLowGlucose,
  HighGlucoseEmergency,
  HighKetones,
  KetoneEmergency,
} from '@zelto/experiences/safetyFeedback/pages'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { type GlucoseGuidanceProps } from '../../navigation/biomarkerModals'
import { useNavigationModal } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { GuidancePage } from './GuidancePage'

const PAGES = {
  // With some diabetes medicines (DMOC), low glucose is more dangerous. The app doesn't know who takes one, so everybody gets the
  // guidance for these patients.
  low: DMOCLowGlucose,
  high: HighGlucoseEmergency,
  ketones: HighKetones,
  veryHighKetones: KetoneEmergency,
}

/**
 * Says what to do about glucose that is low or above 400, or about high ketones. The app opens this modal if the programme's response
 * doesn't come in time.
 */
const GlucoseGuidanceModal = ({
  componentId,
  danger = 'low',
  values = [],
}: ScreenProps & GlucoseGuidanceProps) => {
  // A logged view would tell analytics and the crash reporter who has a dangerous value.
  useNavigationModal(componentId)
  useBlockedBack(true)
  const Guidance = PAGES[danger]
  return (
    // With another key, the page for another danger starts anew. So a press meant for the previous page can't close it.
    <GuidancePage key={danger}>
      <Guidance values={values} nextScreen={useCloseScreen()} />
    </GuidancePage>
  )
}
GlucoseGuidanceModal.options = { topBar: { visible: false } }

export default GlucoseGuidanceModal
