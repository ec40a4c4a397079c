import { messages } from '@zelto/translations/messages'

/** When glucose can be measured, in the order of the choices. */
export const READING_TYPES = [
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
