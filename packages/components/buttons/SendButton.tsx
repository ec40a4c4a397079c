import { useFormContext, useFormState } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { useFormFact } from '../forms/useFormFact'
import { type ButtonProps } from './Button'
import { SubmitButton } from './SubmitButton'

const styles = StyleSheet.create({ button: { marginTop: 'auto' } })

/**
 * Submits the form around it, and shows a spinner meanwhile. A press while fields have errors isn't submitted; the button is
 * disabled from then on until the errors are corrected. In a form that is higher than its content, it stands at the end.
 */
export const SendButton = (props: Pick<ButtonProps, 'labelMessage' | 'testID'>) => {
  const { submitCount, isSubmitting } = useFormState()
  const hasErrors = useFormFact(useFormContext(), ({ getErrors }) => Object.keys(getErrors()).length > 0)
  return (
    <SubmitButton
      intent="secondary"
      {...props}
      // Not `disabled` as well: the button would lose the focus, and the form ignores presses while it is submitted.
      loading={isSubmitting}
      disabled={submitCount > 0 && hasErrors}
      style={styles.button}
    />
  )
}
