import { platformName } from '@zelto/platform/name'

interface FieldFacts {
  /** The label of the field, or its placeholder if it has no visible label. */
  name?: string
  /** The id of the text that is the visible label. */
  labelId?: string
  /** A text that explains the field, and its id. */
  hint?: string
  hintId?: string
  /** The id of the error text, while there is one. */
  errorId?: string
  /** By default a field is wrong if it has an error text. Some callers only colour the field. */
  isWrong?: boolean
}

/** The value of `aria-describedby`: the ids of all texts that explain a control. Only browsers know this property. */
export const describedBy = (...ids: (string | false | undefined)[]) =>
  ids.filter(Boolean).join(' ') || undefined

/**
 * Android's screen reader would say an accessibility label instead of the typed text, so the field refers to its visible
 * label. A field without one needs nothing: there the placeholder is read.
 */
const nameOf = ({ name, labelId }: FieldFacts) =>
  platformName === 'android' ? { accessibilityLabelledBy: labelId } : { accessibilityLabel: name }

/** The properties by which a text field tells screen readers its name, its hint and its error. */
export const fieldAccessibility = (facts: FieldFacts) => {
  const { hint, hintId, errorId, isWrong = !!errorId } = facts
  return {
    ...nameOf(facts),
    accessibilityHint: hint || undefined,
    // Only browsers know these two. On phones the error itself is announced when it appears.
    'aria-invalid': isWrong,
    'aria-describedby': describedBy(hint && hintId, errorId),
  }
}
