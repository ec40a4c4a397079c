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
import { fieldStyle, SignUpStep, type StepProps } from './SignUpStep'
import { validateCode } from './stepErrors'
import { useAttempt } from './useAttempt'

const CodeField = () => (
  <InputField
    isMaskedMobile
    mask="999999"
    name="verificationCode"
    wrapperStyle={fieldStyle}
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
  /** Checks the code. Rejects with the message to show if it is wrong. */
  onContinue: (values: { verificationCode: string }) => Promise<unknown>
  /** Sends a new code. Rejects with the message to show if that fails. */
  onResendCode: () => Promise<unknown>
  onGoToUpdatePhone: () => void
  /** The last digits of the phone number, which the text mentions. */
  phoneEnding?: string
}

/** The third step of the sign-up, which verifies the phone number by a code in a text message. */
export const SMSVerification = ({
  onContinue,
  onResendCode,
  onGoToUpdatePhone,
  phoneEnding,
  isMobile,
}: Props) => {
  const verification = useAttempt(onContinue)
  const resend = useAttempt(onResendCode)
  // A number, because the button can be pressed again while a code is still being sent.
  const [pendingResends, setPendingResends] = useState(0)
  const resendCode = async () => {
    // The refusal of the last code says nothing about the new one.
    verification.clearError()
    setPendingResends(count => count + 1)
    await resend.attempt()
    setPendingResends(count => count - 1)
  }
  return (
    <SignUpStep
      heading={messages.verifyAccountSms}
      subheading={messages.step3of3}
      isMobile={isMobile}
      initialValues={{ verificationCode: '' }}
      validate={validateCode}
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
        loading={pendingResends > 0}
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
