import { useId } from 'react'
import { describedBy } from '../../behaviour/text/fieldAccessibility'
import { type KitMessage } from '../../intl/kitMessage'
import { useZeltoIntl } from '../../intl/useZeltoIntl'

interface ChoiceFacts {
  role: 'checkbox' | 'radio'
  isChosen: boolean
  label?: KitMessage
  description?: KitMessage
  error?: KitMessage
}

/**
 * What a checkbox or radio tells screen readers: `accessibilityProps` for the element that is pressed, and the ids that the
 * texts for the description and the error need.
 */
export const useChoiceAccessibility = ({ role, isChosen, label, description, error }: ChoiceFacts) => {
  const { formatMessageAccessibility } = useZeltoIntl()
  const id = useId()
  const descriptionId = `${id}description`
  const errorId = `${id}error`
  const details = [description, error].map(formatMessageAccessibility).filter(Boolean)
  return {
    descriptionId,
    errorId,
    accessibilityProps: {
      accessibilityRole: role,
      accessibilityLabel: formatMessageAccessibility(label),
      'aria-checked': isChosen,
      // Phones read the hint. Browsers read the two texts that the ids refer to.
      accessibilityHint: details.join(' ') || undefined,
      'aria-describedby': describedBy(!!description && descriptionId, !!error && errorId),
    },
  }
}
