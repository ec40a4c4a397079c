import { Button } from '@zelto/components/buttons/Button'
import { Input } from '@zelto/components/forms/Input'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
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
  /** Resolves when the request has ended. */
  onSendSMS: (phoneNumber: string) => Promise<void>
  error?: MessageDescriptor
  onIssue: () => void
}

/** Brings somebody at a desktop to the camera of their phone. */
export const SendSMS = ({ isSMSSent, onSendSMS, error, onIssue }: Props) => {
  const [phoneNumber, setPhoneNumber] = useState('')
  const [isSending, setSending] = useState(false)
  const send = useSinglePress(async () => {
    if (isSending) return
    setSending(true)
    await onSendSMS(phoneNumber)
    setSending(false)
  })
  return (
    <>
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
      <View style={styles.row}>
        <Input
          labelMessage={messages.insuranceInput}
          placeholderMessage={messages.insuranceInputPlaceholder}
          value={phoneNumber}
          onChangeText={setPhoneNumber}
          inputMode="tel"
          autoComplete="tel"
          wrapperStyle={styles.number}
        />
        <Button
          size="small"
          intent="secondary"
          labelMessage={isSMSSent ? messages.insuranceSMSSentButton : messages.insuranceSMSButton}
          loading={isSending}
          onPress={send}
          style={styles.button}
        />
      </View>
      {error && <RequestError error={error} />}
      <NoInsuranceCardLink onIssue={onIssue} />
    </>
  )
}
