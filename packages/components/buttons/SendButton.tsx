import { useFormContext, useFormState } from 'react-hook-form'
import { useFormFact } from '../forms/useFormFact'
import { type ButtonProps } from './Button'
import { SubmitButton } from './SubmitButton'

/** Submits the form around it. After a refused press it rests until nothing is wrong any more. */
export const SendButton = (props: Pick<ButtonProps, 'labelMessage' | 'testID'>) => {
  const { submitCount, isSubmitting } = useFormState()
  const isWrong = useFormFact(useFormContext(), ({ getErrors }) => Object.keys(getErrors()).length > 0)
  return (
    <SubmitButton
      intent="secondary"
      {...props}
      // The form ignores presses while it is sent. If the button were disabled then, it would lose the focus.
      loading={isSubmitting}
      disabled={submitCount > 0 && isWrong}
    />
  )
}
