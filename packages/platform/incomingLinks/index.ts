// Links that open the app on a phone. Browsers have index.web.ts instead.
//
// A phone reports one link in up to three ways, and goes on reporting it after it was handled:
//
//   LinkModule             the link that launched the app, as long as the app runs. Only in some Android builds
//   Linking.getInitialURL  on iOS the link that launched the app. On Android the newest link of the current window
//   the "url" event        each link that arrives while the app runs
//
// So each link is remembered until Android opens another window, in which the same link may open the app again.

import { Linking, NativeModules } from 'react-native'
import { isAndroid } from '../name'
import type { IncomingLinks } from './types'

interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

/** All links that were reported since the current window was opened, whether or not a listener has handled them. */
const knownLinks = new Set<string>()

/** Whether `LinkModule` has reported its link. In later windows that would be an old one, so the module isn't asked again. */
let isLaunchLinkKnown = false

let remembersArrivingLinks = false

/**
 * Remembers each link that arrives from now on, even if no listener handles it. `Linking.getInitialURL` would report such a link,
 * and it would open for the next person who logs in.
 */
const rememberArrivingLinks = () => {
  if (remembersArrivingLinks) return
  remembersArrivingLinks = true
  Linking.addEventListener('url', ({ url }) => knownLinks.add(url))
}

export const incomingLinks: IncomingLinks = {
  handleInitialLink: async listener => {
    const handleIfNew = (link?: string | null) => {
      if (!link || knownLinks.has(link)) return
      knownLinks.add(link)
      listener(link)
    }

    const linkModule = NativeModules.LinkModule as LinkModule | undefined
    if (linkModule && !isLaunchLinkKnown) {
      linkModule.getInitialURL(link => {
        if (link) isLaunchLinkKnown = true
        handleIfNew(link)
      })
    }
    handleIfNew(await Linking.getInitialURL())
  },

  handleNewWindow: () => {
    // An iPhone has only one window.
    if (isAndroid()) knownLinks.clear()
  },

  // Phones have no page that could be reloaded.
  forgetInitialLink: () => {},

  onLink: listener => {
    rememberArrivingLinks()
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
