import { useMessageText } from '@zelto/components/text/useMessageText'
import { withoutSecrets } from '@zelto/platform/links'
import { mergeOptions, type ScreenProps, useIsModal } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type ReactElement, useLayoutEffect } from 'react'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { useMainOrModalScreen } from '../../navigation/screenTracking'
import { closeButton } from '../modals/closeButton'

export interface WebPageScreenProps extends ScreenProps {
  /** An address, or a path of the website. */
  url?: string
  /** The title of the screen. */
  label?: string
}

interface Props extends WebPageScreenProps {
  /** Renders the page. `name` is the name of the web view for screen readers. */
  children: (name: string) => ReactElement
}

/** A screen that only shows a web page. In a modal, its top bar has a button that closes it. */
export const WebPageFrame = ({ componentId, url = '', label: text = '', children }: Props) => {
  // Analytics must not get secrets from the address, such as a token.
  useMainOrModalScreen(componentId, { url: withoutSecrets(url), label: text })
  const isModal = useIsModal()
  useLayoutEffect(() => {
    const leftButtons = [closeButton('dismiss.modal.button')]
    mergeOptions(componentId, { topBar: { title: { text }, ...(isModal && { leftButtons }) } })
  }, [componentId, text, isModal])
  const name = useMessageText(messages.webPage)
  return (
    <>
      {!text && <UnseenHeading message={messages.webPage} />}
      {children(text || name)}
    </>
  )
}
