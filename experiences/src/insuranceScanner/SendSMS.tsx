import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { Form } from '@zelto/components/forms/Form'
import { InputField } from '@zelto/components/forms/InputField'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { Announcement } from '@zelto/platform/announcements/Announcement'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { InsuranceHeading2, InsuranceHeading4 } from './deviceStyles'
import { HintBox } from './HintBox'
import { NoInsuranceCardLink } from './NoInsuranceCardLink'
import { Paragraph } from './Paragraph'
import { RequestError } from './RequestError'

const styles = StyleSheet.create({
  text: { maxWidth: 450 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
  number: { flexBasis: 180 },
  button: { minWidth: 100, minHeight: 44 },
})

interface Props {
  isSMSSent: boolean
  /** Sends the link. Resolves with whether that has worked. */
  onSendSMS: (phoneNumber: string) => Promise<boolean>
  error?: MessageDescriptor
  /** Called by the link for people who don't have their card. */
  onIssue: () => void
}

/** Shown on computers: sends a link to the person's phone, where they can take photos of the card. */
export const SendSMS = ({ isSMSSent, onSendSMS, error, onIssue }: Props) => {
  const [isSending, setSending] = useState(false)
  const send = async ({ phoneNumber }: { phoneNumber: string }) => {
    setSending(true)
    const isSent = await onSendSMS(phoneNumber)
    setSending(false)
    return isSent
  }
  const sentTexts = [
    useMessageText(messages.insuranceSmsSentSubHeader),
    useMessageText(messages.insuranceSMSSentDescription),
  ]
  // Each link that was sent is announced, also another one. After a failure, the texts of an earlier one are still on show.
  const hasJustSent = isSMSSent && !isSending && !error
  return (
    <>
      <Announcement text={hasJustSent ? sentTexts.join('. ') : ''} />
      <InsuranceHeading2 message={messages.insuranceHeader} />
      <Paragraph message={messages.insuranceDescription} style={styles.text} />
      <HintBox headingText={messages.hintBoxHeader} messageText={messages.hintBoxMessage} />
      <InsuranceHeading4
        message={isSMSSent ? messages.insuranceSmsSentSubHeader : messages.insuranceSubHeader}
      />
      <Paragraph
        message={isSMSSent ? messages.insuranceSMSSentDescription : messages.insuranceSMSDescription}
        style={styles.text}
      />
      <Form initialValues={{ phoneNumber: '' }} onSubmit={send} style={styles.row}>
        <InputField
          isLarge
          name="phoneNumber"
          labelMessage={messages.insuranceInput}
          placeholderMessage={messages.insuranceInputPlaceholder}
          inputMode="tel"
          autoComplete="tel"
          wrapperStyle={styles.number}
        />
        <SubmitButton
          size="small"
          intent="secondary"
          labelMessage={isSMSSent ? messages.insuranceSMSSentButton : messages.insuranceSMSButton}
          loading={isSending}
          style={styles.button}
        />
      </Form>
      {error && <RequestError error={error} />}
      <NoInsuranceCardLink onIssue={onIssue} />
    </>
  )
}
