import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { isWebPage, withoutSecrets } from '@zelto/platform/links'
import { type ScreenProps } from '@zelto/platform/navigation'
import { openWebBrowser, type WebBrowserOptions } from '@zelto/platform/webBrowser'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { useEffect } from 'react'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { dismissInAppWebBrowserOverlay } from '../../navigation/overlays'
import { useOverlayScreen } from '../../navigation/screenTracking'
import { closeBrowserView, whenBrowserViewHasClosed } from './browserClosing'

/** The message in the crash reporter. */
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
  /**
   * Called when the browser view has closed, also if the app itself has closed it by removing this overlay. If the page couldn't be
   * opened, called when the person cancels. Not called if the address opens in another app.
   */
  onClose?: () => void
}

/** Opens the page. `isCurrent` returns false once the overlay was removed, or has to show another page. */
const open = async ({ uri, options, onClose }: Omit<Props, 'componentId'>, isCurrent: () => boolean) => {
  const remove = () => {
    // Otherwise the overlay with this id may already show another page.
    if (isCurrent()) void dismissInAppWebBrowserOverlay()
  }
  const close = () => {
    onClose?.()
    remove()
  }
  const openInOtherApp = () => {
    void appSwitchToLink(uri)
    remove()
  }
  // For addresses such as "mailto:" and "tel:".
  if (!isWebPage(uri)) return openInOtherApp()
  await whenBrowserViewHasClosed()
  if (!isCurrent()) return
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
        { label: messages.openInWebBrowser, onPress: openInOtherApp },
        { label: messages.cancel, style: 'cancel', onPress: close },
      ],
      cancelable: true,
      onDismiss: close,
    })
  }
}

/**
 * Opens a web page in the system's browser view. This overlay renders nothing itself. It is removed when the person closes the browser
 * view, and closes the view when it is removed.
 */
const InAppWebBrowser = ({ componentId, uri, options, onClose }: Props) => {
  useOverlayScreen(componentId)
  // If the app opens another page while this overlay is shown, the overlay gets new props. The effect then closes the browser view, and
  // opens the other page.
  useEffect(() => {
    let isCurrent = true
    void open({ uri, options, onClose }, () => isCurrent)
    return () => {
      isCurrent = false
      // On iPhones, the browser view would otherwise cover the screen that a notification has opened.
      closeBrowserView()
    }
  }, [uri, options, onClose])
  return null
}
InAppWebBrowser.options = { layout: { background: 'transparent' }, overlay: { interceptTouches: false } }

export default InAppWebBrowser
