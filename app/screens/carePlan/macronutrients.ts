import { type MessageDescriptor, type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type NutritionTargets } from '../../store/slices/userNutrition'

interface Macronutrient {
  label: MessageDescriptor
  notice?: (targets: NutritionTargets) => ZeltoIntlMessage
  description?: MessageDescriptor
}

/** Without a target, or with one of 0, the patient has to ask for it. */
const targetOr = (
  target: number | undefined,
  message: MessageDescriptor,
  missing: MessageDescriptor,
): ZeltoIntlMessage => (target ? { message, values: { target } } : missing)

export const reversalMacronutrients: Macronutrient[] = [
  {
    label: messages.carbohydrates,
    notice: ({ carbTargetGrams }) => targetOr(carbTargetGrams, messages.carbTarget, messages.noCarbTarget),
    description: messages.carbsOnReversal,
  },
  {
    label: messages.protein,
    notice: ({ proteinTargetOunces }) =>
      targetOr(proteinTargetOunces, messages.proteinTarget, messages.noProteinTarget),
    description: messages.proteinOnReversal,
  },
  { label: messages.fat, notice: () => messages.fatOnReversal },
]

export const otherMacronutrients: Macronutrient[] = [
  { label: messages.carbohydrates, description: messages.carbsOnOtherPlans },
  { label: messages.protein, description: messages.proteinOnOtherPlans },
  { label: messages.fat, description: messages.fatOnOtherPlans },
]
