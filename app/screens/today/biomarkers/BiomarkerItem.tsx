import { useMessageText } from '@zelto/components/text/useMessageText'
import { BioTracker } from '@zelto/experiences/biomarkers/BioTracker'
import { messages } from '@zelto/translations/messages'
import { logEventBiomarkerActionAddClick } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { biomarkerOf } from '../../../readings/biomarkers'
import { type PatientAction } from '../../../store/patientAction'
import { isOnReversal } from '../../../store/plans'
import { countReadings } from './shownActions'

interface Props {
  action: PatientAction
  plan: string | null | undefined
  disabled: boolean
}

/** The tile of a biomarker. It opens the form for the next reading. */
export const BiomarkerItem = ({ action, plan, disabled }: Props) => {
  const { type, frequency, cadence } = action
  const cadenceText = useMessageText(cadence ? messages[cadence] : undefined)
  const frequencyMessage = isOnReversal(plan)
    ? messages.biomarkerFrequencyAtLeast
    : messages.biomarkerFrequencySuggested
  const frequencyText = useMessageText(frequencyMessage, { frequency, cadence: cadenceText })
  const formId = biomarkerOf(type)?.formId

  const open = (id: string) => {
    navigateTo({ id, passProps: { measurementTime: measurementTimeOf(type) } })
    logEventBiomarkerActionAddClick(type, getCommonProperties(TODAY_SCREEN_ID))
  }
  return (
    <BioTracker
      biomarker={type}
      description={type === 'symptom' ? messages.symptomFrequency : frequencyText}
      maxReadings={frequency ?? 0}
      currentReadings={countReadings(action)}
      onPress={disabled || !formId ? undefined : () => open(formId)}
    />
  )
}
