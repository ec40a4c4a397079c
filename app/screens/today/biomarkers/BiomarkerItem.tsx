import { useMessageText } from '@zelto/components/text/useMessageText'
import { BioTracker } from '@zelto/experiences/biomarkers/BioTracker'
import { messages } from '@zelto/translations/messages'
import { logEventBiomarkerActionAddClick } from '../../../analytics/elementEvents'
import { getCommonProperties } from '../../../analytics/events'
import { navigateTo } from '../../../navigation/router'
import { TODAY_SCREEN_ID } from '../../../navigation/screenIds'
import { measurementTimeOf } from '../../../readings/biomarkerActions'
import { biomarkerOf } from '../../../readings/biomarkers'
import { GLUCOSE_MEASUREMENT_TIMES } from '../../../readings/glucoseMeasurementTimes'
import { useSelector } from '../../../store/hooks'
import { type PatientAction } from '../../../store/patientAction'
import { isOnReversal } from '../../../store/plans'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { countReadings } from './countReadings'
import { getSuggestedTime } from './getSuggestedTime'

interface Props {
  action: PatientAction
  /** The time at which today began. */
  today: number
  plan: string | null | undefined
  disabled: boolean
  /** Decides about the size of the tile: see `BioTracker`. */
  viewportSize?: number
}

/** Describes what an action asks for, such as "Fasting value · At least 1x/day". */
const useDescription = ({ type, frequency, cadence }: PatientAction, plan: Props['plan']) => {
  const time = GLUCOSE_MEASUREMENT_TIMES.find(({ value }) => value === measurementTimeOf(type))
  const timeText = useMessageText(
    time?.value === 'FASTING' ? messages.fastingGlucoseTile : time?.labelMessage,
  )
  const cadenceText = useMessageText(cadence ? messages[cadence] : undefined)
  const frequencyMessage = isOnReversal(plan)
    ? messages.biomarkerFrequencyAtLeast
    : messages.biomarkerFrequencySuggested
  const frequencyText = useMessageText(frequencyMessage, { frequency, cadence: cadenceText })
  if (type === 'symptom') return messages.symptomFrequency
  return timeText ? `${timeText} · ${frequencyText}` : frequencyText
}

/**
 * A tile on Today for an action that asks the patient for readings. Shows how many of them were taken, and opens the form for the
 * next one.
 */
export const BiomarkerItem = ({ action, today, plan, disabled, viewportSize }: Props) => {
  const queuedReadings = useSelector(selectQueuedBiomarkerReadings)
  const description = useDescription(action, plan)
  const formId = biomarkerOf(action.type)?.formId

  const open = (id: string) => {
    const measurementTime = getSuggestedTime(action, queuedReadings, today)
    navigateTo({ id, passProps: { measurementTime } })
    logEventBiomarkerActionAddClick(action.type, getCommonProperties(TODAY_SCREEN_ID))
  }
  return (
    <BioTracker
      biomarker={action.type}
      description={description}
      maxReadings={action.frequency ?? 0}
      // Includes readings that are still being sent, but not for glucose at a certain time, such as before a meal.
      currentReadings={countReadings(action, today)}
      viewportSize={viewportSize}
      // A type that the app doesn't know has no form.
      onPress={disabled || !formId ? undefined : () => open(formId)}
    />
  )
}
