import { Linking, NativeModules } from 'react-native'
import { isAndroid } from '../name'
import type { IncomingLinks } from './types'

/** A native module that some Android builds have. Its later links come as events of `Linking`. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

/** Each link that was taken, with the number of the window that it came to. */
const taken = new Map<string, number>()
let windowNumber = 0
let isFollowing = false

/**
 * Android later tells a link that comes while the app runs as the one that has opened it. But by then it isn't for whoever
 * logs in next, even if nobody has listened, as with applicants.
 */
const follow = () => {
  if (isFollowing) return
  isFollowing = true
  Linking.addEventListener('url', ({ url }) => void taken.set(url, windowNumber))
}

export const incomingLinks: IncomingLinks = {
  takeInitial: async listener => {
    const take = (link: string) => {
      taken.set(link, windowNumber)
      listener(link)
    }
    ;(NativeModules.LinkModule as LinkModule | undefined)?.getInitialURL(link => {
      if (link && !taken.has(link)) take(link)
    })
    const link = await Linking.getInitialURL()
    if (link && taken.get(link) !== windowNumber) take(link)
  },
  startWindow: () => {
    // iPhones go on telling the link that has started the app.
    if (isAndroid()) windowNumber++
  },
  forgetInitial: () => {},
  onLink: listener => {
    follow()
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
