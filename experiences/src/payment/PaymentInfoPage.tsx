import { Button } from '@zelto/components/buttons/Button'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { Heading, TessorBody, TessorRun } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { usePageStart } from '@zelto/forms/usePageStart'
import { CircleIcon } from '@zelto/icons/handDrawn/marks'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PRIVACY_POLICY_URL } from '@zelto/utils/publicWebsite'
import { type ReactNode, useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { linkTo, linkToSupport } from '../linkTo'
import { isSavedCard, type PaymentInfo } from './PaymentInfo'
import { detailedPaymentTerms, termsOfUse } from './paymentPages'
import { SavedCreditCard } from './SavedCreditCard'
import { CARD_FORM_ID, useCardForm } from './useCardForm'

const styles = StyleSheet.create({
  page: { gap: 16 },
  point: { flexDirection: 'row', gap: 8, paddingLeft: 8 },
  // In the middle of the first line.
  dot: { paddingTop: 8 },
  text: { flexShrink: 1 },
  cards: { gap: 16 },
  hidden: { display: 'none' },
  cancel: { alignSelf: 'flex-start' },
})

const Text = ({ message, children }: { message: ZeltoIntlMessage; children?: ReactNode }) => (
  <TessorBody size="small" lineHeightMultiplier={1.5} style={styles.text}>
    {children}
    {useMessageText(message)}
  </TessorBody>
)

const Point = ({ message }: { message: ZeltoIntlMessage }) => (
  <View style={styles.point}>
    <View style={styles.dot}>
      <CircleIcon width={7} height={7} />
    </View>
    <Text message={message} />
  </View>
)

const values = { supportEmailLink: linkToSupport }

/** What a person agrees to by giving a card. */
const Terms = () => {
  const noRefunds = `${useMessageText(messages.noRefundsForPartialMonths)} `
  return (
    <>
      <Text message={messages.agreeToBeCharged} />
      <Point
        message={{
          message: messages.agreeTerms,
          values: { t: linkTo(termsOfUse()), p: linkTo(PRIVACY_POLICY_URL) },
        }}
      />
      <Point message={messages.authorizeZelto} />
      <Text message={{ message: messages.toCancel, values }}>
        <TessorRun weight="bold">{noRefunds}</TessorRun>
      </Text>
      <Text
        message={{
          message: messages.bySubmitting,
          values: { ...values, l: linkTo(detailedPaymentTerms()) },
        }}
      />
    </>
  )
}

interface Props {
  paymentInfo?: PaymentInfo | null
  /** Whether the payment record has come. */
  isPaymentLoaded: boolean
  /** Stores the card that the billing service's answer is about. Rejects if that fails. */
  addPaymentInfo: (answer: unknown) => Promise<unknown>
}

/** The terms of the subscription, and the card that pays for it. */
export const PaymentInfoPage = ({ paymentInfo, isPaymentLoaded, addPaymentInfo }: Props) => {
  const heading = useMessageText(messages.paymentInfo)
  const [step, setStep] = useState<'saved' | 'adding' | 'storing' | 'refused'>('saved')
  // The saved card and the form take each other's place, and the focus was on what has gone.
  const [visit, startAnew] = useReducer((count: number) => count + 1, 0)
  const start = usePageStart(visit)
  const show = (next: 'saved' | 'adding') => {
    setStep(next)
    startAnew()
  }
  const form = useCardForm(paymentInfo, async answer => {
    setStep('storing')
    try {
      await addPaymentInfo(answer)
      show('saved')
    } catch {
      setStep('refused')
    }
  })
  const isEditing = step !== 'saved'
  const hasNoForm = isPaymentLoaded && form.hasFailed
  const addCard = () => {
    if (hasNoForm) form.tryAgain()
    show('adding')
  }
  return (
    <View style={styles.page}>
      <Heading size={1}>{heading}</Heading>
      <Terms />
      <View {...start} style={[styles.cards, start.style]}>
        {(!isEditing || hasNoForm) && (
          <SavedCreditCard creditCard={paymentInfo?.creditCard} isLoaded={isPaymentLoaded} onEdit={addCard} />
        )}
        {isEditing && form.isLoading && <Text message={messages.loading} />}
        <View nativeID={CARD_FORM_ID} style={!isEditing && styles.hidden} />
        {isEditing && (step === 'refused' || hasNoForm) && <ErrorNotice description={messages.apiError} />}
        {isEditing && !hasNoForm && isSavedCard(paymentInfo?.creditCard) && (
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.cancel}
            // What is on its way is stored all the same.
            disabled={step === 'storing'}
            onPress={() => show('saved')}
            style={styles.cancel}
          />
        )}
      </View>
    </View>
  )
}
