import { messages } from '@zelto/translations/messages'
import { FormNotLoaded } from '../../dynamicForm/FormNotLoaded'
import { InsuranceHeading2 } from './headings'
import { Screen } from './Screen'

/** Stands in place of the check if it can't begin. */
export const NotLoaded = ({ tryAgain }: { tryAgain: () => void }) => (
  <Screen>
    <InsuranceHeading2 message={messages.insuranceHeader} />
    <FormNotLoaded tryAgain={tryAgain} />
  </Screen>
)
