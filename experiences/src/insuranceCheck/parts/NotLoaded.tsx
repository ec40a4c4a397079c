import { messages } from '@zelto/translations/messages'
import { FormNotLoaded } from '../../dynamicForm/FormNotLoaded'
import { InsuranceHeading2, InsuranceHeadingContainer } from './headings'

/** Stands in place of the check if it can't begin. */
export const NotLoaded = ({ tryAgain }: { tryAgain: () => void }) => (
  <InsuranceHeadingContainer>
    <InsuranceHeading2 message={messages.insuranceHeader} />
    <FormNotLoaded tryAgain={tryAgain} />
  </InsuranceHeadingContainer>
)
