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
  /** Where the person is in adding a new card. */
  const [newCard, setNewCard] = useState<'none' | 'typing' | 'storing' | 'notStored'>('none')

  // The saved card and the form replace each other, together with the button that has the focus. So the focus moves to their
  // start.
  const [replacementCount, countReplacement] = useReducer((count: number) => count + 1, 0)
  const start = usePageStart(replacementCount)
  const closeForm = () => {
    setNewCard('none')
    countReplacement()
  }

  const storeCard = async (response: unknown) => {
    setNewCard('storing')
    try {
      await addPaymentInfo(response)
      closeForm()
    } catch {
      setNewCard('notStored')
    }
  }
  const form = useCardForm({ paymentInfo, isPaymentLoaded, onSubmitted: storeCard })
  const openForm = () => {
    if (form.status === 'failed') form.tryAgain()
    setNewCard('typing')
    countReplacement()
  }

  const getView = () => {
    if (newCard === 'none') return 'savedCard'
    // The person sees the saved card with an error. The button of the saved card tries again.
    if (form.status === 'failed') return 'savedCardWithError'
    return form.status === 'loading' ? 'formLoading' : 'form'
  }
  const view = getView()
  const isFormOpen = view === 'formLoading' || view === 'form'

  const heading = useMessageText(messages.paymentInfo)
  const loading = useMessageText(messages.loading)
  return (
    <View style={styles.page}>
      <Heading size={1}>{heading}</Heading>
      <PaymentTerms />
      <View {...start} style={[styles.card, start.style]}>
        {!isFormOpen && (
          <SavedCreditCard
            creditCard={paymentInfo?.creditCard}
            isLoaded={isPaymentLoaded}
            onEdit={openForm}
          />
        )}
        {view === 'formLoading' && (
          <TessorBody size="small" lineHeightMultiplier={1.5}>
            {loading}
          </TessorBody>
        )}
        {/* The billing service draws its form into this view. Hidden and not removed, or the form would be lost. */}
        <View nativeID={CARD_FORM_ID} style={view === 'savedCard' && styles.hidden} />
        {(view === 'savedCardWithError' || newCard === 'notStored') && (
          <ErrorNotice description={messages.apiError} />
        )}
        {isFormOpen && isSavedCard(paymentInfo?.creditCard) && (
          <Button
            intent="secondary"
            appearance="outline"
            labelMessage={messages.cancel}
            // A card that was submitted can't be taken back.
            disabled={newCard === 'storing'}
            onPress={closeForm}
            style={styles.cancelButton}
          />
        )}
      </View>
    </View>
  )
}
