import { messages } from '@zelto/translations/messages'

/** Whether glucose that is measured now may be a fasting value. From noon until 2 in the night, people have probably eaten. */
export const mayBeFasting = () => {
  const hour = new Date().getHours()
  return hour >= 2 && hour < 12
}

/** When patients can measure their glucose, in the order in which the form offers it. */
export const GLUCOSE_MEASUREMENT_TIMES = [
  {
    value: 'FASTING',
    labelMessage: messages.fasting,
    descriptionMessage: messages.glucoseFastingDescription,
  },
  {
    value: 'BEFORE_MEAL',
    labelMessage: messages.preMeal,
    descriptionMessage: messages.glucosePreMealDescription,
  },
  {
    value: 'AFTER_MEAL',
    labelMessage: messages.afterMeal,
    descriptionMessage: messages.glucoseAfterMealDescription,
  },
] as const
