import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { isWebPage, withoutSecrets } from '@zelto/platform/links'
import { type ScreenProps } from '@zelto/platform/navigation'
import { closeWebBrowser, openWebBrowser, type WebBrowserOptions } from '@zelto/platform/webBrowser'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { wait } from '@zelto/utils/wait'
import { useEffect } from 'react'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { dismissInAppWebBrowserOverlay } from '../../navigation/overlays'
import { useOverlayScreen } from '../../navigation/screenTracking'

const ATTEMPT = 'Open URI with in-app web browser attempt'

const DEFAULTS: WebBrowserOptions = {
  dismissButtonStyle: 'close',
  preferredBarTintColor: 'light',
  preferredControlTintColor: Colors.oxygenBlue700,
  readerMode: false,
  animated: true,
  modalPresentationStyle: 'fullScreen',
  modalTransitionStyle: 'coverVertical',
  modalEnabled: true,
}

interface Props extends ScreenProps {
  uri: string
  options?: WebBrowserOptions
  /** The browser was closed, or the person gave up on a page that didn't open. */
  onClose?: () => void
}

/** An iPhone doesn't always tell that a page has closed. */
const CLOSING_MS = 2000

/** Resolves when the page of the last overlay has closed. An iPhone would close the next one with it. */
let closing = Promise.resolve()

const open = async ({ uri, options, onClose }: Omit<Props, 'componentId'>, isThere: () => boolean) => {
  const remove = () => {
    // Otherwise it would be the next one, which has the same id.
    if (isThere()) void dismissInAppWebBrowserOverlay()
  }
  const close = () => {
    onClose?.()
    remove()
  }
  const openOutside = () => {
    void appSwitchToLink(uri)
    remove()
  }
  // A mail address or a phone number is for other apps.
  if (!isWebPage(uri)) return openOutside()
  await closing
  if (!isThere()) return
  const address = withoutSecrets(uri)
  captureMessage(ATTEMPT, { extra: { uri: address, ...options } })
  try {
    await openWebBrowser(uri, { ...DEFAULTS, ...options })
    close()
  } catch (error) {
    captureException(error, { extra: { message: ATTEMPT, uri: address } })
    showDialog({
      title: messages.linkNotOpenedTitle,
      message: messages.linkNotOpened,
      buttons: [
        { label: messages.openInWebBrowser, onPress: openOutside },
        { label: messages.cancel, style: 'cancel', onPress: close },
      ],
      cancelable: true,
      onDismiss: close,
    })
  }
}

/** Opens a page in the system's browser view. When one of the two closes, so does the other. It renders nothing. */
const InAppWebBrowser = ({ componentId, uri, options, onClose }: Props) => {
  useOverlayScreen(componentId)
  useEffect(() => {
    let isThere = true
    void open({ uri, options, onClose }, () => isThere)
    return () => {
      isThere = false
      // On an iPhone it would cover what a notification opens.
      closing = Promise.race([closeWebBrowser(), wait(CLOSING_MS)])
    }
  }, [uri, options, onClose])
  return null
}
InAppWebBrowser.options = { layout: { background: 'transparent' }, overlay: { interceptTouches: false } }

export default InAppWebBrowser
