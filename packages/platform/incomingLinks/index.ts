// Links that open the app on a phone. Browsers have index.web.ts instead.

import { Linking, NativeModules } from 'react-native'
import { isAndroid } from '../name'
import type { IncomingLinks } from './types'

/** A native module in some Android builds. `getInitialURL` always reports the link that launched the app, if there was one. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

/** The links that have arrived since the app was launched. */
const knownLinks = new Set<string>()
/** The links that have arrived since the app's current window was opened. Only Android ever opens another one. */
const linksOfWindow = new Set<string>()

const remember = (link: string) => {
  knownLinks.add(link)
  linksOfWindow.add(link)
}

let isRememberingNewLinks = false

/**
 * From the first call on, every link that arrives while the app runs is remembered, even if no listener handles it. On Android
 * `Linking.getInitialURL` returns the newest of these links, which would then open for the next person who logs in.
 */
const rememberNewLinks = () => {
  if (isRememberingNewLinks) return
  isRememberingNewLinks = true
  Linking.addEventListener('url', ({ url }) => remember(url))
}

export const incomingLinks: IncomingLinks = {
  handleInitialLink: async listener => {
    const handle = (link: string) => {
      remember(link)
      listener(link)
    }

    const linkModule = NativeModules.LinkModule as LinkModule | undefined
    linkModule?.getInitialURL(link => {
      // The module reports the same link again in a new window, although nobody has pressed it again.
      if (link && !knownLinks.has(link)) handle(link)
    })

    const link = await Linking.getInitialURL()
    // In a new window, a link that is known already has been pressed again.
    if (link && !linksOfWindow.has(link)) handle(link)
  },

  handleNewWindow: () => {
    // On iOS `Linking.getInitialURL` always returns the link that launched the app, so that link must not count as new.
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
