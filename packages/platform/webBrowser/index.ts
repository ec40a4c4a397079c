import { openBrowserAsync, type WebBrowserPresentationStyle, WebBrowserResultType } from 'expo-web-browser'
import { onAppStateChange } from '../appState'
import { isWebPage } from '../links/allowedAddresses'
import type { OpenWebBrowser, WebBrowserOptions } from './types'

export type { WebBrowserOptions } from './types'

const waitUntilAppIsActive = () =>
  new Promise<void>(resolve => {
    const unsubscribe = onAppStateChange(state => {
      if (state !== 'active') return
      unsubscribe()
      resolve()
    })
  })

// These options always get a value, because iOS doesn't accept undefined for them.
const DEFAULTS = {
  dismissButtonStyle: 'done',
  readerMode: false,
  modalPresentationStyle: 'overFullScreen',
} satisfies WebBrowserOptions

export const openWebBrowser: OpenWebBrowser = async (address, options) => {
  if (!isWebPage(address)) throw new Error('This address is not opened')
  const allOptions = { ...DEFAULTS, ...options }
  const { type } = await openBrowserAsync(address, {
    dismissButtonStyle: allOptions.dismissButtonStyle,
    toolbarColor: allOptions.preferredBarTintColor,
    controlsColor: allOptions.preferredControlTintColor,
    readerMode: allOptions.readerMode,
    presentationStyle: allOptions.modalPresentationStyle as WebBrowserPresentationStyle,
  })
  if (type === WebBrowserResultType.LOCKED) throw new Error('Another page is still open')
  // On Android the promise resolves as soon as the page is open.
  if (type === WebBrowserResultType.OPENED) await waitUntilAppIsActive()
}
