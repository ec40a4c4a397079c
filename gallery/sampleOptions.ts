/*
 * Makes the options that samples of choices offer, each a value with its label. Two functions
 * derive them from plain names or from messages, and the constants below are written out with
 * labels from the catalog.
 */
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'

export const optionsNamed = (names: string[]) => names.map(name => ({ value: name, label: name }))
/**
 * The message's id serves as the value, so messages in one list need different ids.
 */
export const messageOptions = (labels: MessageDescriptor[]) =>
  labels.map(label => ({ value: label.id, label }))

export const SYMPTOMS = [
  { value: 'headache', label: messages.headache },
  { value: 'cramps', label: messages.symptomCrampsTwitching },
  { value: 'fainting', label: messages.symptomFainting },
  { value: 'none', label: messages.none },
]

export const READING_TYPES = [
  { value: 'fasting', label: messages.fasting, description: messages.glucoseFastingDescription },
  { value: 'preMeal', label: messages.preMeal, description: messages.glucosePreMealDescription },
  { value: 'afterMeal', label: messages.afterMeal, description: messages.glucoseAfterMealDescription },
]

/**
 * The label is under `labelMessage` here, not `label` as in the lists above.
 */
export const SEXES = [
  { value: 'female', labelMessage: messages.female },
  { value: 'male', labelMessage: messages.male },
  { value: 'other', labelMessage: messages.other },
]
