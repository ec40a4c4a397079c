import { messages } from '@zelto/translations/messages'
import { TermsPage } from './TermsPage'

/** The terms of the subscription in detail, and how to cancel it and to start again. `PaymentTermsOfUse` has the short ones. */
export const DetailedPaymentTerms = () => (
  <TermsPage
    heading={messages.paymentTermsHeader}
    paragraphs={[
      messages.monthlySubscriptionAutomated,
      messages.zeltoRefundPolicy,
      messages.electronicPaymentRequired,
      messages.zeltoPaymentSchedule,
      messages.paymentFailure,
      messages.howToCancel,
      messages.restartingZelto,
    ]}
  />
)
