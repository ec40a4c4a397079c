import { messages } from '@zelto/translations/messages'
import { Result, type ResultProps } from '../parts/Result'

/** The insurer says no, or the card was uploaded: people look into it. */
export const Unsettled = (props: ResultProps) => (
  <Result
    {...props}
    stage="unsettled"
    path="/ineligible"
    title={messages.lookingIntoIt}
    texts={[messages.unableToVerifyEligibility]}
    testIDs={{ button: 'continueButton' }}
  />
)
