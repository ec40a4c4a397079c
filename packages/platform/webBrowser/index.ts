import { openBrowserAsync, type WebBrowserPresentationStyle, WebBrowserResultType } from 'expo-web-browser'
import { onAppStateChange } from '../appState'
import { isWebPage } from '../links/gate'
import type { OpenWebBrowser } from './types'

export type { WebBrowserOptions } from './types'

const backInApp = () =>
  new Promise<void>(resolve => {
    const stop = onAppStateChange(state => {
      if (state !== 'active') return
      stop()
      resolve()
    })
  })

export const openWebBrowser: OpenWebBrowser = async (address, options = {}) => {
  if (!isWebPage(address)) throw new Error('This address is not opened')
  const { type } = await openBrowserAsync(address, {
    dismissButtonStyle: options.dismissButtonStyle,
    toolbarColor: options.preferredBarTintColor,
    controlsColor: options.preferredControlTintColor,
    readerMode: options.readerMode,
    presentationStyle: options.modalPresentationStyle as WebBrowserPresentationStyle,
  })
  if (type === WebBrowserResultType.LOCKED) throw new Error('Another page is still open')
  // Android says no more than that the page is open.
  if (type === WebBrowserResultType.OPENED) await backInApp()
}
