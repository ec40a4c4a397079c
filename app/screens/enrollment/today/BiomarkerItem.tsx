import { useMessageText } from '@zelto/components/text/useMessageText'
import { BioTrackerFacade } from '@zelto/experiences/biomarkers/BioTracker'
import { messages } from '@zelto/translations/messages'

const MAX_READINGS = 3

/** What a patient is asked to measure, such as glucose three times a week. */
export interface SampleAction {
  type: string
  frequency: number
  cadence: 'day' | 'week'
}

/** A tile that shows applicants how often patients log a biomarker. Applicants can't log anything yet. */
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
