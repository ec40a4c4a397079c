import { SendButton } from '@zelto/components/buttons/SendButton'
import { PhoneInputField } from '@zelto/components/forms/maskedInputFields'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { TessorRun } from '@zelto/components/text/tessorText'
import { BodySpaced } from '@zelto/components/text/textFamily'
import { autofill } from '@zelto/platform/autofill'
import { followLink } from '@zelto/platform/links/followLink'
import { textPress } from '@zelto/platform/textPress'
import { messages } from '@zelto/translations/enrollment'
import { SUPPORT_EMAIL } from '@zelto/translations/names'
import { type ReactNode } from 'react'
import { fieldStyle, SignUpStep, type StepProps } from './SignUpStep'
import { validatePhone } from './stepErrors'
import { useAttempt } from './useAttempt'

/** Renders the part of a message that starts an email to support. */
const renderSupportLink = (parts: ReactNode) => (
  <TessorRun {...textPress(() => followLink(`mailto:${SUPPORT_EMAIL}`))} color="secondary" weight="semibold">
    {parts}
  </TessorRun>
)

interface Props extends StepProps {
  existingPhoneNumber: string
  /** Saves the number and sends a new code to it. Rejects with the message to show if that fails. */
  onUpdate: (values: { phoneNumber: string }) => Promise<unknown>
}

/** Lets applicants who haven't got a verification code correct their phone number. */
export const PhoneNumberUpdater = ({ existingPhoneNumber, onUpdate, isMobile }: Props) => {
  const { error, attempt } = useAttempt(onUpdate)
  return (
    <SignUpStep
      heading={messages.verifyAccountSms}
      subheading={messages.step3of3}
      isMobile={isMobile}
      initialValues={{ phoneNumber: existingPhoneNumber }}
      validate={validatePhone}
      onSubmit={attempt}
    >
      <BodySpaced message={messages.confirmOrEditPhoneNumber} />
      <PhoneInputField
        isLarge
        wrapperStyle={fieldStyle}
        name="phoneNumber"
        labelMessage={messages.mobileNumber}
        {...autofill('phone')}
        returnKeyType="next"
        testID="phone-updater-input"
      />
      {error && <ErrorNotice description={error} />}
      <SendButton labelMessage={messages.sendCode} testID="phone-updater-update-button" />
      <BodySpaced message={{ ...messages.stillHavingTrouble, values: { e: renderSupportLink } }} />
    </SignUpStep>
  )
}
