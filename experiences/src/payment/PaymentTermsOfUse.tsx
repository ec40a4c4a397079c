import { messages } from '@zelto/translations/messages'
import { TermsPage } from './TermsPage'

const { term1, term2, term3, term4, term5, term6, term7, term8 } = messages

/** What a subscription means, in short. */
export const PaymentTermsOfUse = () => (
  <TermsPage
    heading={messages.subscriptionTerms}
    paragraphs={[term1, term2, term3, term4, term5, term6, term7, term8]}
  />
)
