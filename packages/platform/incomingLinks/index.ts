// Links that open the app on a phone. Browsers have index.web.ts instead.
//
// A phone can report the same link several times: as a "url" event when it arrives while the app runs, by `Linking.getInitialURL`
// at each call, and by `reportLaunchLink`. So each link is remembered, and handled once. When Android opens another window, the same
// link may open the app again.

import { Linking } from 'react-native'
import { isAndroid } from '../name'
import { reportLaunchLink } from './launchLink'
import type { IncomingLinks } from './types'

/** All links that were reported since the current window was opened, whether or not a listener has handled them. */
const knownLinks = new Set<string>()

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
    const handleIfNew = (link: string) => {
      if (knownLinks.has(link)) return
      knownLinks.add(link)
      listener(link)
    }

    reportLaunchLink(handleIfNew)
    // On iOS the link that launched the app, on Android the newest link of the current window.
    const initialLink = await Linking.getInitialURL()
    if (initialLink) handleIfNew(initialLink)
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
