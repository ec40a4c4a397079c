import { useMessageText } from '@zelto/components/text/useMessageText'
import { BioTrackerFacade } from '@zelto/experiences/biomarkers/BioTracker'
import { messages } from '@zelto/translations/messages'

const MAX_READINGS = 3

export interface SampleAction {
  type: string
  frequency: number
  cadence: 'day' | 'week'
}

/** The tile of a biomarker that can't be logged yet. */
export const BiomarkerItem = ({ action, viewportSize }: { action: SampleAction; viewportSize?: number }) => {
  const { type, frequency, cadence } = action
  const cadenceText = useMessageText(messages[cadence])
  const frequencyText = useMessageText(messages.biomarkerFrequencyAtLeast, {
    frequency,
    cadence: cadenceText,
  })
  return (
    <BioTrackerFacade
      biomarker={type}
      description={type === 'symptom' ? messages.symptomFrequency : frequencyText}
      maxReadings={MAX_READINGS}
      viewportSize={viewportSize}
    />
  )
}
