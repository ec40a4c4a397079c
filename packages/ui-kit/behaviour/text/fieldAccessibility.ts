import { platformName } from '@zelto/platform/name'

interface FieldFacts {
  name?: string
  /** The text that names the field, where there is one. */
  labelId?: string
  /** A text beside the label. */
  hint?: string
  hintId?: string
  /** The text that says what is wrong, while something is. */
  errorId?: string
  isWrong?: boolean
}

/** Refers to the texts that say more of a control. Only browsers follow it. */
export const describedBy = (...ids: (string | false | undefined)[]) =>
  ids.filter(Boolean).join(' ') || undefined

/** What a screen reader says of a field. */
export const fieldAccessibility = ({
  name,
  labelId,
  hint,
  hintId,
  errorId,
  isWrong = !!errorId,
}: FieldFacts) => ({
  // On Android an accessibility label would hide the typed text from screen readers, so the field refers to its label.
  ...(platformName === 'android' ? { accessibilityLabelledBy: labelId } : { accessibilityLabel: name }),
  accessibilityHint: hint || undefined,
  // Only browsers support these two. Phones announce an error when it appears.
  'aria-invalid': isWrong,
  'aria-describedby': describedBy(hint && hintId, errorId),
})
