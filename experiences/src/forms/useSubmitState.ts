import { useFormFact } from '@zelto/components/forms/useFormFact'
import { useFormContext, useFormState } from 'react-hook-form'

/** For the button that submits a form. After a refused press it rests until nothing is wrong any more. */
export const useSubmitState = () => {
  const { submitCount, isSubmitting } = useFormState()
  const isWrong = useFormFact(useFormContext(), ({ getErrors }) => Object.keys(getErrors()).length > 0)
  return { isSubmitting, isResting: submitCount > 0 && isWrong }
}
