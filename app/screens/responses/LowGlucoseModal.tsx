import { DMOCLowGlucose } from '@zelto/experiences/safetyFeedback/pages'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { LOW_GLUCOSE_MODAL_ID } from '../../navigation/screenIds'
import { useModalScreen } from '../../navigation/screenTracking'
import { useBlockedBack } from '../../navigation/useBlockedBack'
import { LowGlucoseGuidance } from './LowGlucoseGuidance'
import { useKeptResponse } from './useKeptResponse'

interface Props extends ScreenProps {
  /** When another low value has called for it while it was open. */
  renewedAt?: number
}

/** Opens by itself if a low value was entered and the programme doesn't answer in time. */
const LowGlucoseModal = ({ componentId, renewedAt }: Props) => {
  useModalScreen(componentId)
  useKeptResponse({ location: LOW_GLUCOSE_MODAL_ID }, renewedAt)
  useBlockedBack(true)
  return (
    <LowGlucoseGuidance>
      {/* Only the programme knows who takes a medicine of concern, so everybody is told what is safe with one. */}
      <DMOCLowGlucose values={[]} nextScreen={useCloseScreen()} />
    </LowGlucoseGuidance>
  )
}
LowGlucoseModal.options = { topBar: { visible: false } }

export default LowGlucoseModal
