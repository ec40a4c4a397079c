import { platformName } from '@zelto/platform/name'

interface FieldFacts {
  name?: string
  /** The text that names the field, where there is one. */
  labelId?: string
  /** The text that says what is wrong, while something is. */
  errorId?: string
  isWrong?: boolean
}

/** What a screen reader says of a field. */
export const fieldAccessibility = ({ name, labelId, errorId, isWrong = !!errorId }: FieldFacts) => ({
  // With a name of its own, Android would no longer say what was typed. There the field points to its label.
  ...(platformName === 'android' ? { accessibilityLabelledBy: labelId } : { accessibilityLabel: name }),
  // Only browsers know these two. Phones say an error when it comes.
  'aria-invalid': isWrong,
  'aria-describedby': errorId,
})
