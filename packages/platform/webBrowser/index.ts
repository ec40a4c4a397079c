import { openBrowserAsync, type WebBrowserPresentationStyle, WebBrowserResultType } from 'expo-web-browser'
import { onAppStateChange } from '../appState'
import { isWebPage } from '../links/gate'
import type { OpenWebBrowser, WebBrowserOptions } from './types'

export type { WebBrowserOptions } from './types'

const backInApp = () =>
  new Promise<void>(resolve => {
    const stop = onAppStateChange(state => {
      if (state !== 'active') return
      stop()
      resolve()
    })
  })

// Given explicitly, because iOS refuses an option that is there but undefined.
const DEFAULTS = {
  dismissButtonStyle: 'done',
  readerMode: false,
  modalPresentationStyle: 'overFullScreen',
} satisfies WebBrowserOptions

export const openWebBrowser: OpenWebBrowser = async (address, options) => {
  if (!isWebPage(address)) throw new Error('This address is not opened')
  const shown = { ...DEFAULTS, ...options }
  const { type } = await openBrowserAsync(address, {
    dismissButtonStyle: shown.dismissButtonStyle,
    toolbarColor: shown.preferredBarTintColor,
    controlsColor: shown.preferredControlTintColor,
    readerMode: shown.readerMode,
    presentationStyle: shown.modalPresentationStyle as WebBrowserPresentationStyle,
  })
  if (type === WebBrowserResultType.LOCKED) throw new Error('Another page is still open')
  // Android says no more than that the page is open.
  if (type === WebBrowserResultType.OPENED) await backInApp()
}
