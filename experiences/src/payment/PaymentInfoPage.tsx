import { Button } from '@zelto/components/buttons/Button'
import { ErrorNotice } from '@zelto/components/notices/ErrorNotice'
import { Heading, TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { usePageStart } from '@zelto/forms/usePageStart'
import { messages } from '@zelto/translations/messages'
import { useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isSavedCard, type PaymentInfo } from './PaymentInfo'
import { PaymentTerms } from './PaymentTerms'
import { SavedCreditCard } from './SavedCreditCard'
import { CARD_FORM_ID, useCardForm } from './useCardForm'

const styles = StyleSheet.create({
  page: { gap: 16 },
  card: { gap: 16 },
  hidden: { display: 'none' },
  cancelButton: { alignSelf: 'flex-start' },
})

interface Props {
  paymentInfo?: PaymentInfo | null
  /** Whether the request for the `paymentInfo` has ended. */
  isPaymentLoaded: boolean
  /** Stores the card to which this response of the billing service belongs. Has to reject if that fails. */
  addPaymentInfo: (response: unknown) => Promise<unknown>
}

/** The terms of the subscription, and the credit card that pays for it. The billing service draws the form for a new card. */
export const PaymentInfoPage = ({ paymentInfo, isPaymentLoaded, addPaymentInfo }: Props) => {
  /**
   * The page shows either the saved card, or the form for a new one. "storing" and "refused" belong to a card that was
   * submitted.
   */
  const [step, setStep] = useState<'savedCard' | 'form' | 'storing' | 'refused'>('savedCard')

  // The saved card and the form replace each other, together with the button that has the focus. So the focus moves to their
  // start.
  const [replacementCount, countReplacement] = useReducer((count: number) => count + 1, 0)
  const start = usePageStart(replacementCount)
  const show = (next: 'savedCard' | 'form') => {
    setStep(next)
    countReplacement()
  }

  const storeCard = async (response: unknown) => {
    setStep('storing')
    try {
      await addPaymentInfo(response)
      show('savedCard')
    } catch {
      setStep('refused')
    }
  }
  const form = useCardForm({ paymentInfo, isPaymentLoaded, onSubmitted: storeCard })
  const isFormOpen = step !== 'savedCard'
  // The saved card then comes back with an error, and its button tries again.
  const isFormMissing = isFormOpen && form.status === 'failed'

  const openForm = () => {
    if (form.status === 'failed') form.tryAgain()
    show('form')
  }

  const heading = useMessageText(messages.paymentInfo)
  const loading = useMessageText(messages.loading)
  return (
    <View style={styles.page}>
      <Heading size={1}>{heading}</Heading>
      <PaymentTerms />
      <View {...start} style={[styles.card, start.style]}>
        {(!isFormOpen || isFormMissing) && (
          <SavedCreditCard
            creditCard={paymentInfo?.creditCard}
            isLoaded={isPaymentLoaded}
            onEdit={openForm}
          />
        )}
        {isFormOpen && form.status === 'loading' && (
          <TessorBody size="small" lineHeightMultiplier={1.5}>
            {loading}
          </TessorBody>
        )}
        {/* Hidden and not removed, or the form would be lost that the billing service has drawn into it. */}
        <View nativeID={CARD_FORM_ID} style={!isFormOpen && styles.hidden} />
        {(isFormMissing || step === 'refused') && <ErrorNotice description={messages.apiError} />}
        {isFormOpen && !isFormMissing && isSavedCard(paymentInfo?.creditCard) && (
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.cancel}
            // A card that was submitted can't be taken back.
            disabled={step === 'storing'}
            onPress={() => show('savedCard')}
            style={styles.cancelButton}
          />
        )}
      </View>
    </View>
  )
}
