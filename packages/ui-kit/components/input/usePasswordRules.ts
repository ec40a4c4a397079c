import { useState } from 'react'
import { type KitMessage } from '../../intl/kitMessage'

/** A rule that a password has to follow. */
export interface PasswordValidation {
  id: string
  /** Goes on after "Password must:", such as "Have at least 8 characters". */
  description: KitMessage
  /** Whether a password follows the rule. */
  predicate: (password: string) => boolean
}

/** "unchecked" as long as a broken rule isn't worth telling. */
export type PasswordValidationStatus = 'unchecked' | 'success' | 'failure'

/** How far the person has come with the field. */
type Progress = 'untouched' | 'typing' | 'left'

const statusOf = (
  { predicate }: PasswordValidation,
  password: string,
  progress: Progress,
): PasswordValidationStatus => {
  if (progress === 'untouched') return 'unchecked'
  if (predicate(password)) return 'success'
  // While people type a password for the first time, they break most rules without having made a mistake.
  return progress === 'left' ? 'failure' : 'unchecked'
}

/**
 * Checks a password against its rules. Call `onType` when the person has changed the text, and `onLeave` when they leave
 * the field. Only the rules of the first render count.
 */
export const usePasswordRules = (validations: PasswordValidation[], password: string) => {
  const [firstValidations] = useState(validations)
  const [progress, setProgress] = useState<Progress>('untouched')
  return {
    rules: firstValidations.map(rule => ({ ...rule, status: statusOf(rule, password, progress) })),
    onType: () => setProgress(current => (current === 'untouched' ? 'typing' : current)),
    onLeave: () => setProgress('left'),
  }
}
