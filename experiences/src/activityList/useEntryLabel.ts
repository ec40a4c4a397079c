import { messages } from '@zelto/translations/messages'
import { useIntl } from 'react-intl'
import { type ActivityEntry } from './ActivityEntry'

const MEASUREMENT_TIME_MESSAGES = {
  FASTING: messages.glucoseFasting,
  BEFORE_MEAL: messages.glucoseBeforeMeal,
  AFTER_MEAL: messages.glucoseAfterMeal,
  OTHER: undefined,
}

/**
 * Returns the label of an entry: "Fasting BG" (blood glucose) for glucose with a measurement time, and otherwise its name.
 */
export const useEntryLabel = ({ name, glucoseMeasurementTime }: ActivityEntry) => {
  const { formatMessage } = useIntl()
  if (name !== 'Glucose' || !glucoseMeasurementTime) return name
  const timeMessage = MEASUREMENT_TIME_MESSAGES[glucoseMeasurementTime]
  const acronym = formatMessage(messages.glucoseAcronym)
  return timeMessage ? `${formatMessage(timeMessage)} ${acronym}` : acronym
}
