/*
 * Holds two tables of macronutrients, in the order in which they are shown. The rows for the
 * reversal plan carry a notice, which is a function, so that the tables can be built once and the
 * patient's targets filled in later. The rows for other plans have only a label and a description.
 */
import { type MessageDescriptor, type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type NutritionTargets } from '../../store/slices/userNutrition'

interface Macronutrient {
  /**
   * Its `id` serves as the React key, so labels must differ within a table.
   */
  label: MessageDescriptor
  notice?: (targets: NutritionTargets) => ZeltoIntlMessage
  description?: MessageDescriptor
}

/** Returns the text with the patient's target, or `missing` if there is none or if it is 0. */
const describeTarget = (
  target: number | undefined,
  message: MessageDescriptor,
  missing: MessageDescriptor,
): ZeltoIntlMessage => (target ? { message, values: { target } } : missing)

/**
 * A carbohydrate target of 70 gives "Max 70g total carbs per day", while a protein target of 0
 * gives the advice to ask the health coach. The notice for fat is the same for everybody and takes
 * no target.
 */
export const reversalMacronutrients: Macronutrient[] = [
  {
    label: messages.carbohydrates,
    notice: ({ carbTargetGrams }) =>
      describeTarget(carbTargetGrams, messages.carbTarget, messages.noCarbTarget),
    description: messages.carbsOnReversal,
  },
  {
    label: messages.carePlanProtein,
    notice: ({ proteinTargetOunces }) =>
      describeTarget(proteinTargetOunces, messages.proteinTarget, messages.noProteinTarget),
    description: messages.proteinOnReversal,
  },
  { label: messages.fat, notice: () => messages.fatOnReversal },
]

export const otherMacronutrients: Macronutrient[] = [
  { label: messages.carbohydrates, description: messages.carbsOnOtherPlans },
  { label: messages.carePlanProtein, description: messages.proteinOnOtherPlans },
  { label: messages.fat, description: messages.fatOnOtherPlans },
]
