import { messages } from '@zelto/translations/messages'
import { FormNotLoaded } from '../../dynamicForm/FormNotLoaded'
import { InsuranceHeading2 } from './headings'
import { Screen } from './Screen'

/** Shown instead of the check if the applicant's records couldn't be loaded. */
export const NotLoaded = ({ tryAgain }: { tryAgain: () => void }) => (
  <Screen>
    <InsuranceHeading2 message={messages.insuranceHeader} />
    <FormNotLoaded tryAgain={tryAgain} />
  </Screen>
)
