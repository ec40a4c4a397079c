import { Callout } from '@zelto/components/notices/Callout'
import { messages } from '@zelto/translations/messages'

interface Props {
  tryAgain: () => void
  /** Whether the form is being loaded again. The button shows a spinner then. */
  isTrying?: boolean
}

/** An error notice in place of a form that couldn't be loaded, with a button to try again. */
export const FormNotLoaded = ({ tryAgain, isTrying }: Props) => (
  <Callout
    intent="danger"
    description={messages.apiError}
    primaryActionProps={{ labelMessage: messages.tryAgain, onPress: tryAgain, loading: isTrying }}
  />
)
