import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
  type WebBrowserPresentationStyle,
  WebBrowserResultType,
} from 'expo-web-browser'
import { whenActiveAgain } from '../appState'
import { isWebPage } from '../links/allowedAddresses'
import { isAndroid } from '../name'
import type { CloseWebBrowser, OpenWebBrowser, WebBrowserOptions } from './types'

export type { WebBrowserOptions } from './types'

// iOS needs a value for each of these options: undefined would be an error.
const DEFAULTS = {
  dismissButtonStyle: 'done',
  readerMode: false,
  modalPresentationStyle: 'overFullScreen',
} satisfies WebBrowserOptions

/**
 * Finds the browser that has to open the page on Android. Without its name, Android would open the app that is registered for the
 * address. For pages of our own website that is this app itself.
 */
const findBrowser = async () => {
  const { preferredBrowserPackage, defaultBrowserPackage, browserPackages } =
    await getCustomTabsSupportingBrowsersAsync()
  const browserPackage = preferredBrowserPackage ?? defaultBrowserPackage ?? browserPackages[0]
  if (!browserPackage) throw new Error('There is no browser')
  return { browserPackage }
}

export const openWebBrowser: OpenWebBrowser = async (address, options) => {
  if (!isWebPage(address)) throw new Error('This address is not opened')

  const allOptions = { ...DEFAULTS, ...options }
  const { type } = await openBrowserAsync(address, {
    dismissButtonStyle: allOptions.dismissButtonStyle,
    toolbarColor: allOptions.preferredBarTintColor,
    controlsColor: allOptions.preferredControlTintColor,
    readerMode: allOptions.readerMode,
    presentationStyle: allOptions.modalPresentationStyle as WebBrowserPresentationStyle,
    ...(isAndroid() && (await findBrowser())),
  })

  if (type === WebBrowserResultType.LOCKED) throw new Error('Another page is still open')
  // On iOS the page has been closed by now. On Android it has only just opened. The app becomes active again when it is closed: even if
  // the app hasn't gone into the background yet, `whenActiveAgain` waits for the next change to "active".
  if (type === WebBrowserResultType.OPENED) await whenActiveAgain()
}

export const closeWebBrowser: CloseWebBrowser = async () => {
  try {
    await dismissBrowser()
  } catch {
    // No page is open, or this is Android, where the page belongs to the browser and only the person can close it.
  }
}
