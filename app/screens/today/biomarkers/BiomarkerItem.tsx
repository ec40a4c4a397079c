import { useMessageText } from '@zelto/components/text/useMessageText'
import { BioTracker } from '@zelto/experiences/biomarkers/BioTracker'
import { messages } from '@zelto/translations/messages'
import { isSameDay } from '@zelto/utils/days'
import { logEventBiomarkerActionAddClick } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { biomarkerOf } from '../../../readings/biomarkers'
import { GLUCOSE_MEASUREMENT_TIMES } from '../../../readings/glucoseMeasurementTimes'
import { takenAt } from '../../../readings/QueuedReading'
import { useSelector } from '../../../store/hooks'
import { type PatientAction } from '../../../store/patientAction'
import { isOnReversal } from '../../../store/plans'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { countReadings, isDueToday } from './shownActions'

interface Props {
  action: PatientAction
  today: number
  plan: string | null | undefined
  disabled: boolean
  /** See `BioTracker`. */
  viewportSize?: number
}

/** The tile of a biomarker. It opens the form for the next reading. */
export const BiomarkerItem = ({ action, today, plan, disabled, viewportSize }: Props) => {
  const { type, frequency, cadence } = action
  const cadenceText = useMessageText(cadence ? messages[cadence] : undefined)
  const frequencyMessage = isOnReversal(plan)
    ? messages.biomarkerFrequencyAtLeast
    : messages.biomarkerFrequencySuggested
  const frequencyText = useMessageText(frequencyMessage, { frequency, cadence: cadenceText })
  const measurementTime = measurementTimeOf(type)
  const readingType = GLUCOSE_MEASUREMENT_TIMES.find(({ value }) => value === measurementTime)
  const when = useMessageText(readingType?.labelMessage)
  const unsent = useSelector(selectQueuedBiomarkerReadings).filter(
    reading => reading.payload.measurement_time === measurementTime && isSameDay(takenAt(reading), today),
  )
  const formId = biomarkerOf(type)?.formId

  const open = (id: string) => {
    // Neither a second value of the day nor one in the afternoon is likely to be a fasting one.
    const isLikely =
      isDueToday(action, today, unsent.length) &&
      (measurementTime !== 'FASTING' || new Date().getHours() < 12)
    navigateTo({ id, passProps: { measurementTime: isLikely ? measurementTime : undefined } })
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
