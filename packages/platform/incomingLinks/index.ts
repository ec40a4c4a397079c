// Links that open the app on a phone. Browsers have index.web.ts instead.
//
// A phone can report the same link several times: as a "url" event when it arrives while the app runs, by `Linking.getInitialURL`
// at each call, and by `reportLaunchLink`. So each link is remembered, and handled once. When Android opens another window, the same
// link may open the app again.

import { type EmitterSubscription, Linking } from 'react-native'
import { isAndroid } from '../name'
import { reportLaunchLink } from './launchLink'
import type { IncomingLinks } from './types'

/** All links that were reported since the current window was opened, whether or not a listener has handled them. */
const knownLinks = new Set<string>()

/** Remembers each link that arrives, from the first call of `onLink` until the app ends. */
let linkRecorder: EmitterSubscription | undefined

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
    // Otherwise `Linking.getInitialURL` could report a link that arrived when no listener was left, such as after a logout. It would
    // then open for the next person who logs in.
    linkRecorder ??= Linking.addEventListener('url', ({ url }) => knownLinks.add(url))

    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
