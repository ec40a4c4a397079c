import { SendButton } from '@zelto/components/buttons/SendButton'
import { SubmitContext } from '@zelto/components/forms/Form'
import { useField } from '@zelto/components/forms/useField'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { autofill } from '@zelto/platform/autofill'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PasswordInput } from '@zelto/ui-kit/components/input/PasswordInput'
import { TextInput } from '@zelto/ui-kit/components/input/TextInputBase'
import { useContext, useState } from 'react'
import { useFormState } from 'react-hook-form'
import { LoginPrompt } from './LoginPrompt'
import { passwordValidations } from './passwordValidations'
import { SignUpStep, type StepProps } from './SignUpStep'
import { validateAccount } from './stepErrors'
import { type AccountValues } from './stepValues'
import { toErrorMessage } from './useAttempt'

/** Connects a field of the UI kit with the form. Returns the properties that the field needs. */
const useKitField = (name: keyof AccountValues) => {
  const { value, onChange, onBlur, error, ref } = useField(name)
  const { isSubmitting } = useFormState()
  return {
    value: value as string,
    onChangeText: (text: string) => onChange(text),
    onBlur,
    error,
    ref,
    // Changes during the request would be lost.
    editable: !isSubmitting,
  }
}

const AccountFields = () => {
  const submit = useContext(SubmitContext)
  return (
    <>
      <TextInput
        {...useKitField('dateOfBirth')}
        label={messages.dateOfBirth}
        placeholder={useMessageText(messages.dateFormatString)}
        mask="99/99/9999"
        keyboardType="number-pad"
        {...autofill('birthDate')}
        testID="lead-account-creation-dob-input"
      />
      <TextInput
        {...useKitField('mobile')}
        label={messages.mobileNumber}
        mask="999-999-9999"
        keyboardType="number-pad"
        {...autofill('phone')}
        testID="lead-account-creation-mobile-input"
      />
      <PasswordInput
        {...useKitField('password')}
        label={messages.password}
        validations={passwordValidations}
        onSubmitEditing={submit}
        testID="lead-account-creation-password-input"
      />
    </>
  )
}

interface Props extends StepProps {
  /** Creates the account. Rejects with the message to show if that fails. */
  onContinue: (values: AccountValues) => Promise<unknown>
  onGoToLogIn: () => void
}

/**
 * The second step of the sign-up, which asks for the date of birth, the mobile number and a password. A "lead" is somebody who
 * has given their name and email address in the first step, and has no account yet.
 */
export const LeadAccountCreationScreen = ({ onContinue, onGoToLogIn, isMobile }: Props) => {
  // The error stays visible during the next attempt. If that fails in the same way, the new `count` mounts the notice again,
  // so that screen readers announce it once more.
  const [failure, setFailure] = useState<{ error: MessageDescriptor; count: number }>()
  const createAccount = async (values: AccountValues) => {
    try {
      await onContinue(values)
      return true
    } catch (reason) {
      setFailure(previous => ({ error: toErrorMessage(reason), count: (previous?.count ?? 0) + 1 }))
      return false
    }
  }
  return (
    <SignUpStep
      heading={messages.finishAccountCreation}
      subheading={messages.step2of3}
      isMobile={isMobile}
      initialValues={{ dateOfBirth: '', mobile: '', password: '' }}
      validate={validateAccount}
      onSubmit={createAccount}
    >
      <AccountFields />
      {failure && (
        <ErrorNotice
          key={failure.count}
          // The message for a refused account only says what to do now. The title says that something went wrong.
          title={failure.error.id === messages.genericUserApiError.id ? messages.sorryError : undefined}
          description={failure.error}
        />
      )}
      <SendButton labelMessage={messages.continue} testID="lead-account-creation-submit-button" />
      <LoginPrompt onGoToLogIn={onGoToLogIn} testID="lead-account-creation-login-button" />
    </SignUpStep>
  )
}
