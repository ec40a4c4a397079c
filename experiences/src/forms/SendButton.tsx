/*
 * Ties a submit button's loading and disabled states to the state of its form.
 */
import { type ButtonProps } from '@zelto/components/buttons/Button'
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { useSubmitState } from './useSubmitState'

/** Submits the form around it. */
export const SendButton = (props: Pick<ButtonProps, 'labelMessage' | 'testID'>) => {
  // Read from react-hook-form's context, so the button must be rendered inside a form provider.
  const { isSubmitting, isResting } = useSubmitState()
  return (
    <SubmitButton intent="secondary" {...props} loading={isSubmitting} disabled={isSubmitting || isResting} />
  )
}
