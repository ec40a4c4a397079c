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

// These options always get a value, because iOS doesn't accept undefined for them.
const DEFAULTS = {
  dismissButtonStyle: 'done',
  readerMode: false,
  modalPresentationStyle: 'overFullScreen',
} satisfies WebBrowserOptions

/** Without the name of a browser, Android opens the app that is registered for a page: this one, for our own website. */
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
  // On Android the promise resolves as soon as the page is open.
  if (type === WebBrowserResultType.OPENED) await whenActiveAgain()
}

export const closeWebBrowser: CloseWebBrowser = async () => {
  try {
    // Only iOS has it. On Android the page stands beside the app, and covers nothing of it.
    await dismissBrowser()
  } catch {
    // No page is open.
  }
}
