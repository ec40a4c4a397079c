import { Button } from '@zelto/components/buttons/Button'
import { SendButton } from '@zelto/components/buttons/SendButton'
import { SubmitContext } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { boldText } from '@zelto/components/text/boldText'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/enrollment'
import { useContext, useState } from 'react'
import { SignUpStep, type StepProps } from './SignUpStep'
import { codeErrors } from './stepErrors'
import { useAttempt } from './useAttempt'

const CodeField = () => (
  <InputField
    isThick
    // Leaves out blanks. A seventh digit stays, so that the mistake is seen.
    isMaskedMobile
    mask="9999999"
    name="verificationCode"
    accessibilityLabel={useMessageText(messages.verificationCodeSmsVerification)}
    autoCorrect={false}
    autoComplete="one-time-code"
    keyboardType="number-pad"
    returnKeyType="next"
    onSubmitEditing={useContext(SubmitContext)}
    testID="sms-verification-code-input"
  />
)

interface Props extends StepProps {
  /** Rejects with the message to show. */
  onContinue: (values: { verificationCode: string }) => Promise<unknown>
  /** Rejects with the message to show. */
  onResendCode: () => Promise<unknown>
  onGoToUpdatePhone: () => void
  /** The end of the phone number. */
  phoneEnding?: string
}

/** The third step of the sign-up: proves the phone number by the code that was sent there. */
export const SMSVerification = ({
  onContinue,
  onResendCode,
  onGoToUpdatePhone,
  phoneEnding,
  isMobile,
}: Props) => {
  const verification = useAttempt(onContinue)
  const resend = useAttempt(onResendCode)
  const [resending, setResending] = useState(0)
  const resendCode = async () => {
    setResending(count => count + 1)
    await resend.attempt()
    setResending(count => count - 1)
  }
  return (
    <SignUpStep
      heading={messages.verifyAccountSms}
      subheading={messages.step3of3}
      isMobile={isMobile}
      initialValues={{ verificationCode: '' }}
      validate={codeErrors}
      onSubmit={verification.attempt}
    >
      <BodySpaced
        message={{ ...messages.sentVerificationCode, values: { phoneNumber: boldText.b(phoneEnding) } }}
      />
      <CodeField />
      {verification.error && <ErrorNotice description={verification.error} />}
      {resend.error && <ErrorNotice description={resend.error} />}
      <SendButton labelMessage={messages.verifyButton} testID="sms-verification-verify-button" />
      <Button
        appearance="link"
        intent="secondary"
        labelMessage={messages.resentVerificationCode}
        loading={resending > 0}
        onPress={() => void resendCode()}
        testID="sms-verification-update-phone-button"
      />
      <Button
        appearance="link"
        intent="secondary"
        labelMessage={messages.editPhoneNumber}
        onPress={onGoToUpdatePhone}
        testID="sms-verification-update-phone-button"
      />
    </SignUpStep>
  )
}
