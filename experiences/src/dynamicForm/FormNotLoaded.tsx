import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'

/** Stands in place of a form that could not be loaded. */
export const FormNotLoaded = ({ tryAgain }: { tryAgain: () => void }) => (
  <Callout
    intent="danger"
    description={messages.apiError}
    primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain }}
  />
)
