// Links that open the app on a phone. Browsers have index.web.ts instead.

import { Linking, NativeModules } from 'react-native'
import { isAndroid } from '../name'
import type { IncomingLinks } from './types'

/** A native module in some Android builds. `getInitialURL` reports the link that launched the app, if there was one. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

/** The links that have arrived since the app's current window was opened. Only Android ever opens another one. */
const linksOfWindow = new Set<string>()

let isLaunchLinkRead = false
let isRememberingNewLinks = false

/**
 * From the first call on, every link that arrives while the app runs is remembered, even if no listener handles it. On Android
 * `Linking.getInitialURL` returns the newest of these links, which would then open for the next person who logs in.
 */
const rememberNewLinks = () => {
  if (isRememberingNewLinks) return
  isRememberingNewLinks = true
  Linking.addEventListener('url', ({ url }) => linksOfWindow.add(url))
}

export const incomingLinks: IncomingLinks = {
  handleInitialLink: async listener => {
    const handleOnce = (link?: string | null) => {
      if (!link || linksOfWindow.has(link)) return
      linksOfWindow.add(link)
      listener(link)
    }

    const linkModule = NativeModules.LinkModule as LinkModule | undefined
    if (linkModule && !isLaunchLinkRead) {
      linkModule.getInitialURL(link => {
        // Later windows weren't opened by the link that launched the app, so the module isn't asked again.
        if (link) isLaunchLinkRead = true
        handleOnce(link)
      })
    }
    // The link that opened the current window, or on Android a newer one.
    handleOnce(await Linking.getInitialURL())
  },

  handleNewWindow: () => {
    // On iOS there is only one window, and `Linking.getInitialURL` goes on returning the link that launched the app.
    if (isAndroid()) linksOfWindow.clear()
  },

  // Phones have no page that could be reloaded.
  forgetInitialLink: () => {},

  onLink: listener => {
    rememberNewLinks()
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
