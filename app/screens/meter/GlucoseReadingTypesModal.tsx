import { GlucoseReadingTypes } from '@zelto/experiences/zeltoMeter/GlucoseReadingTypes'
import { MeterScreen } from '@zelto/experiences/zeltoMeter/MeterScreen'
import { type ScreenProps, useCloseScreen } from '@zelto/platform/navigation'
import { useModalScreen } from '../../navigation/screenTracking'

const GlucoseReadingTypesModal = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  return (
    <MeterScreen onClose={useCloseScreen()}>
      <GlucoseReadingTypes />
    </MeterScreen>
  )
}
GlucoseReadingTypesModal.options = { topBar: { visible: false } }

export default GlucoseReadingTypesModal
