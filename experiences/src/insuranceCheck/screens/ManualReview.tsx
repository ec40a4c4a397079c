import { messages } from '@zelto/translations/messages'
import { Result, type ResultProps } from '../parts/Result'

/** Shown after the insurer's second refusal, or the upload of the card: people of the programme look into the insurance. */
export const ManualReview = (props: ResultProps) => (
  <Result
    {...props}
    stage="manualReview"
    path="/ineligible"
    title={messages.lookingIntoIt}
    texts={[messages.unableToVerifyEligibility]}
    testIDs={{ button: 'continueButton' }}
  />
)
