import { SendButton } from '@zelto/components/buttons/SendButton'
import { CheckboxField } from '@zelto/components/choices/choiceFields'
import { SubmitContext } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { TessorRun } from '@zelto/components/text/tessorText'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'
import { trimTexts } from '@zelto/utils/texts'
import { type ReactNode, useContext, useRef } from 'react'
import { useFormState } from 'react-hook-form'
import { type TextInput } from 'react-native'
import { LoginPrompt } from './LoginPrompt'
import { SignUpStep, type StepProps } from './SignUpStep'
import { leadErrors } from './stepErrors'
import { type LeadValues, withPlainApostrophes } from './stepValues'
import { useAttempt } from './useAttempt'

/** Enter leads to the next field, and keeps the keyboard open. */
const leadsOn = { returnKeyType: 'next', submitBehavior: 'submit' } as const

const PersonFields = () => {
  // What is changed now would not be sent any more.
  const editable = !useFormState().isSubmitting
  const lastName = useRef<TextInput>(null)
  const email = useRef<TextInput>(null)
  const submit = useContext(SubmitContext)
  return (
    <>
      <InputField
        isLarge
        editable={editable}
        name="firstName"
        labelMessage={messages.firstName}
        autoCorrect={false}
        autoComplete="given-name"
        {...leadsOn}
        onSubmitEditing={() => lastName.current?.focus()}
        testID="lead-capture-firstName-input"
      />
      <InputField
        isLarge
        editable={editable}
        name="lastName"
        inputRef={lastName}
        labelMessage={messages.lastName}
        autoCorrect={false}
        autoComplete="family-name"
        {...leadsOn}
        onSubmitEditing={() => email.current?.focus()}
        testID="lead-capture-lastName-input"
      />
      <InputField
        isLarge
        editable={editable}
        name="email"
        inputRef={email}
        labelMessage={messages.emailAddress}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
        returnKeyType="done"
        onSubmitEditing={submit}
        testID="lead-capture-email-input"
      />
    </>
  )
}

const linkTo = (open: () => void) => (parts: ReactNode) => (
  <TessorRun {...textPress(open)} color="secondary" size="small" weight="bold">
    {parts}
  </TessorRun>
)

interface Props extends StepProps {
  onTermsPress: () => void
  onPrivacyPress: () => void
  /** Rejects with the message to show. */
  onContinue: (values: LeadValues) => Promise<unknown>
  onGoToLogIn: () => void
  initialValues?: LeadValues
}

/** The first step of the sign-up: who wants to apply. */
export const LeadCaptureScreen = ({
  onTermsPress,
  onPrivacyPress,
  onContinue,
  onGoToLogIn,
  initialValues = { firstName: '', lastName: '', email: '', agreeTerms: false },
  isMobile,
}: Props) => {
  const { error, attempt } = useAttempt((values: LeadValues) => {
    const { firstName, lastName, ...others } = trimTexts(values)
    return onContinue({
      ...others,
      firstName: withPlainApostrophes(firstName),
      lastName: withPlainApostrophes(lastName),
    })
  })
  return (
    <SignUpStep
      heading={messages.createAnAccount}
      subheading={messages.step1of3}
      isMobile={isMobile}
      initialValues={initialValues}
      validate={leadErrors}
      onSubmit={attempt}
    >
      <PersonFields />
      <CheckboxField
        name="agreeTerms"
        labelMessage={{
          message: messages.agreementToTermsAndPrivacy,
          values: { a1: linkTo(onTermsPress), a2: linkTo(onPrivacyPress) },
        }}
        testID="lead-capture-agreeTerms-checkbox"
      />
      {error && <ErrorNotice description={error} />}
      <SendButton labelMessage={messages.continue} testID="lead-capture-submit-button" />
      <LoginPrompt onGoToLogIn={onGoToLogIn} testID="lead-capture-login-button" />
    </SignUpStep>
  )
}
