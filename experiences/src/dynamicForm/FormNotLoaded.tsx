import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'

interface Props {
  tryAgain: () => void
  /** Whether it is being loaded once more. */
  isTrying?: boolean
}

/** Stands in place of a form that could not be loaded. */
export const FormNotLoaded = ({ tryAgain, isTrying }: Props) => (
  <Callout
    intent="danger"
    description={messages.apiError}
    primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain, loading: isTrying }}
  />
)
