import { messages } from '@zelto/translations/messages'
import { TermsPage } from './TermsPage'

/** The same terms in detail, and how to cancel and to start again. */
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
