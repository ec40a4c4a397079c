import { messages } from '@zelto/translations/messages'
import { TermsPage } from './TermsPage'

const { term1, term2, term3, term4, term5, term6, term7, term8 } = messages

/** The terms of the subscription in short. `DetailedPaymentTerms` explains them. */
export const PaymentTermsOfUse = () => (
  <TermsPage
    heading={messages.subscriptionTerms}
    paragraphs={[term1, term2, term3, term4, term5, term6, term7, term8]}
  />
)
