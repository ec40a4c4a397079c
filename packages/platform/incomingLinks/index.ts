// Links that open the app on a phone, as React Native's `Linking` reports them.

import { Linking, NativeModules } from 'react-native'
import { isAndroid } from '../name'
import type { IncomingLinks } from './types'

/** Some Android builds have this native module. It reports only the link that launched the app; later ones come from `Linking`. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

/**
 * Links that were already handled, each with the window in which that was. Android may close the app's window and open another
 * one later, while the app goes on running. The same link can then be pressed again, and counts as new.
 */
const handledLinks = new Map<string, number>()
let currentWindow = 0

const markAsHandled = (link: string) => handledLinks.set(link, currentWindow)

/**
 * Android's `Linking.getInitialURL` returns the newest link, even one that arrived while the app was already running. Such a
 * link must not open again for the next person who logs in. So we mark every link as handled when it arrives.
 */
const markLaterLinks = () => {
  if (isMarkingLaterLinks) return
  isMarkingLaterLinks = true
  Linking.addEventListener('url', ({ url }) => void markAsHandled(url))
}
let isMarkingLaterLinks = false

export const incomingLinks: IncomingLinks = {
  takeInitial: async onLink => {
    const open = (link: string) => {
      markAsHandled(link)
      onLink(link)
    }

    const linkModule = NativeModules.LinkModule as LinkModule | undefined
    linkModule?.getInitialURL(link => {
      if (link && !handledLinks.has(link)) open(link)
    })

    const link = await Linking.getInitialURL()
    if (link && handledLinks.get(link) !== currentWindow) open(link)
  },

  startWindow: () => {
    // Android only: iOS keeps returning the link that launched the app, whatever happened since.
    if (isAndroid()) currentWindow++
  },

  // Only browsers need it, for reloads of the page.
  forgetInitial: () => {},

  onLink: listener => {
    markLaterLinks()
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
