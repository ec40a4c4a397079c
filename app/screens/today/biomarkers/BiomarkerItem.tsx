import { useMessageText } from '@zelto/components/text/useMessageText'
import { BioTracker } from '@zelto/experiences/biomarkers/BioTracker'
import { messages } from '@zelto/translations/messages'
import { logEventBiomarkerActionAddClick } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { biomarkerOf } from '../../../readings/biomarkers'
import { READING_TYPES } from '../../../readings/readingTypes'
import { type PatientAction } from '../../../store/patientAction'
import { isOnReversal } from '../../../store/plans'
import { countReadings } from './shownActions'

interface Props {
  action: PatientAction
  today: number
  plan: string | null | undefined
  disabled: boolean
  /** Whether a glucose tile says when to measure. Otherwise several tiles would look alike. */
  saysWhen: boolean
  /** See `BioTracker`. */
  viewportSize?: number
}

/** The tile of a biomarker. It opens the form for the next reading. */
export const BiomarkerItem = ({ action, today, plan, disabled, saysWhen, viewportSize }: Props) => {
  const { type, frequency, cadence } = action
  const cadenceText = useMessageText(cadence ? messages[cadence] : undefined)
  const frequencyMessage = isOnReversal(plan)
    ? messages.biomarkerFrequencyAtLeast
    : messages.biomarkerFrequencySuggested
  const frequencyText = useMessageText(frequencyMessage, { frequency, cadence: cadenceText })
  const measurementTime = measurementTimeOf(type)
  const readingType = READING_TYPES.find(({ value }) => value === measurementTime)
  const when = useMessageText(saysWhen ? readingType?.labelMessage : undefined)
  const formId = biomarkerOf(type)?.formId

  const open = (id: string) => {
    navigateTo({ id, passProps: { measurementTime } })
    logEventBiomarkerActionAddClick(type, getCommonProperties(TODAY_SCREEN_ID))
  }
  return (
    <BioTracker
      biomarker={type}
      description={
        type === 'symptom' ? messages.symptomFrequency : [when, frequencyText].filter(Boolean).join(' · ')
      }
      maxReadings={frequency ?? 0}
      currentReadings={countReadings(action, today)}
      viewportSize={viewportSize}
      onPress={disabled || !formId ? undefined : () => open(formId)}
    />
  )
}
