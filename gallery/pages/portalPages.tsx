/*
 * Builds the gallery page for login, payment and referral screens, with local functions in place
 * of a back end. `refuse` shows how the login screen takes a failure, and `Payment` keeps payment
 * details in state so that an added card comes back to the page as a prop. The remaining samples
 * are fixed props.
 */
import { type CreditCard, type PaymentInfo } from '@zelto/experiences/payment/PaymentInfo'
import { PaymentInfoPage } from '@zelto/experiences/payment/PaymentInfoPage'
import { SavedCreditCard } from '@zelto/experiences/payment/SavedCreditCard'
import { ReferralCompleteScreen } from '@zelto/experiences/referral/ReferralCompleteScreen'
import { LoginScreen } from '@zelto/experiences/signUp/LoginScreen'
import { noop } from '@zelto/utils/noop'
import { wait } from '@zelto/utils/wait'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

const styles = StyleSheet.create({ wide: { width: '100%', gap: 16 } })

/**
 * Its promise always rejects, whatever is typed, so the sample never gets past the login.
 */
const refuse = async () => {
  // Waiting first leaves time to see the screen between the press and the refusal.
  await wait(300)
  throw new Error('Nobody gets in')
}

const SIGNED: PaymentInfo = {
  zuoraRsaSignature: { tenantId: 'sample', key: 'sample', token: 'sample', signature: 'sample' },
  zuoraHostedPageId: 'sample',
  zuoraHostedPageUri: 'https://billing.example.com/hosted-page',
}

/** Stores the card as the portal does, but for the one that can't be stored. */
const Payment = () => {
  // `SIGNED` has no `creditCard`, so the page begins without a stored card.
  const [paymentInfo, setPaymentInfo] = useState(SIGNED)
  const addPaymentInfo = async (answer: unknown) => {
    await wait(300)
    // The cast checks nothing at run time. `refId` is taken out here so that it doesn't end up in
    // the stored card.
    const { refId, ...creditCard } = answer as CreditCard & { refId: string }
    // Throws before the state is set, so a card added earlier stays in place.
    if (refId === 'refused') throw new Error('This card is not stored')
    // Starts from `SIGNED` and not from the current state; a second card therefore replaces the
    // first entirely.
    setPaymentInfo({ ...SIGNED, creditCard })
  }
  return (
    <View style={styles.wide}>
      <PaymentInfoPage isPaymentLoaded paymentInfo={paymentInfo} addPaymentInfo={addPaymentInfo} />
    </View>
  )
}

/**
 * Only the brand varies, so differences between the rendered cards come from `creditCardType`
 * alone.
 */
const cardOf = (creditCardType: string) => ({
  creditCardType,
  creditCardHolderName: 'Jordan Lake',
  creditCardMaskNumber: '************1001',
})

/** What only the websites of the enrollment show. */
export const portalPages: Page = {
  title: 'Enrollment portal',
  samples: {
    'LoginScreen: refuses everybody': () => (
      <View style={styles.wide}>
        <LoginScreen onLogIn={refuse} onForgotPassword={noop} />
      </View>
    ),
    'PaymentInfoPage: with sample cards': () => <Payment />,
    'SavedCreditCard: of every brand, and of another one': () => (
      <View style={styles.wide}>
        {['Visa', 'AmericanExpress', 'Discover', 'MasterCard', 'Other'].map(type => (
          <SavedCreditCard key={type} isLoaded creditCard={cardOf(type)} onEdit={noop} />
        ))}
      </View>
    ),
    'SavedCreditCard: loading': () => <SavedCreditCard isLoaded={false} onEdit={noop} />,
    ReferralCompleteScreen: () => <ReferralCompleteScreen onGoToAdditionalReferrals={noop} />,
  },
}
