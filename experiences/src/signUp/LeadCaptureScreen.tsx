/*
 * Asks for a name, an email address and the consent to the terms, and hands the tidied values to
 * onContinue. The form in SignUpStep keeps what is typed and checks it with validateLead. The
 * submit then goes through attempt, which trims the texts and converts the names before the caller
 * gets them. If onContinue rejects, useAttempt supplies the error that is shown above the button.
 * The links to the terms, the privacy text and the login only call the handlers of the caller.
 */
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
import { fieldStyle, SignUpStep, type StepProps } from './SignUpStep'
import { validateLead } from './stepErrors'
import { type LeadValues, withPlainApostrophes } from './stepValues'
import { useAttempt } from './useAttempt'

/** For fields whose Enter key moves the focus to the next field. The keyboard stays open. */
const ENTER_MOVES_ON = { returnKeyType: 'next', submitBehavior: 'submit' } as const

/** The fields for the name and the email address. */
const PersonFields = () => {
  // Changes during the request would be lost.
  const editable = !useFormState().isSubmitting
  // The Enter key leads from the first name to the last name, then to the email address, and
  // submits there. These two refs are the targets of the first two moves. They are null until the
  // inputs are mounted, hence the optional calls.
  const lastName = useRef<TextInput>(null)
  const email = useRef<TextInput>(null)
  // This context and useFormState both belong to the form around them, so the fields are a
  // component of their own. LeadCaptureScreen renders that form and stands outside it, where
  // neither hook would find it.
  const submit = useContext(SubmitContext)
  return (
    <>
      <InputField
        isLarge
        wrapperStyle={fieldStyle}
        editable={editable}
        name="firstName"
        labelMessage={messages.firstName}
        autoCorrect={false}
        autoComplete="given-name"
        {...ENTER_MOVES_ON}
        onSubmitEditing={() => lastName.current?.focus()}
        testID="lead-capture-firstName-input"
      />
      <InputField
        isLarge
        wrapperStyle={fieldStyle}
        editable={editable}
        name="lastName"
        inputRef={lastName}
        labelMessage={messages.lastName}
        autoCorrect={false}
        autoComplete="family-name"
        {...ENTER_MOVES_ON}
        onSubmitEditing={() => email.current?.focus()}
        testID="lead-capture-lastName-input"
      />
      <InputField
        isLarge
        wrapperStyle={fieldStyle}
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

/** Returns the renderer for a part of a message that opens something when it is pressed. */
const renderLink = (open: () => void) => (parts: ReactNode) => (
  <TessorRun {...textPress(open)} color="secondary" size="small" weight="bold">
    {parts}
  </TessorRun>
)

interface Props extends StepProps {
  /**
   * Runs when the part of the consent text that the message marks as a1 is pressed.
   */
  onTermsPress: () => void
  /**
   * The same for the part marked as a2. If the two were swapped, each link would open the other's
   * page.
   */
  onPrivacyPress: () => void
  /** Sends the values. Rejects with the message to show if that fails. */
  onContinue: (values: LeadValues) => Promise<unknown>
  onGoToLogIn: () => void
  /**
   * Replaces the empty defaults as a whole and isn't merged with them, so it has to hold all four
   * values, agreeTerms included.
   */
  initialValues?: LeadValues
}

/** The first step of the sign-up, which asks for the applicant's name and email address. */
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
    // The promise has to be returned, because useAttempt learns of a failure only through it. A
    // curly apostrophe as in "O’Neil" passes validateLead too, so both names are converted before
    // they leave the screen.
    return onContinue({
      ...others,
      firstName: withPlainApostrophes(firstName),
      lastName: withPlainApostrophes(lastName),
    })
  })
  // An isMobile that is left out arrives in SignUpStep as undefined, and its default then decides
  // by the platform.
  return (
    <SignUpStep
      heading={messages.createAnAccount}
      subheading={messages.step1of3}
      isMobile={isMobile}
      initialValues={initialValues}
      validate={validateLead}
      onSubmit={attempt}
    >
      <PersonFields />
      <CheckboxField
        name="agreeTerms"
        labelMessage={{
          message: messages.agreementToTermsAndPrivacy,
          values: { a1: renderLink(onTermsPress), a2: renderLink(onPrivacyPress) },
        }}
        testID="lead-capture-agreeTerms-checkbox"
      />
      {error && <ErrorNotice description={error} />}
      <SendButton labelMessage={messages.continue} testID="lead-capture-submit-button" />
      <LoginPrompt onGoToLogIn={onGoToLogIn} testID="lead-capture-login-button" />
    </SignUpStep>
  )
}
