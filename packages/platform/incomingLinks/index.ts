import { Linking, NativeModules } from 'react-native'
import type { IncomingLinks } from './types'

/** A native module that some Android builds have. Its later links come as events of `Linking`. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

const taken = new Set<string>()
let isFollowing = false

/**
 * Android later tells a link that comes while the app runs as the one that has opened it. But by then it isn't for whoever
 * logs in next, even if nobody has listened, as with applicants.
 */
const follow = () => {
  if (isFollowing) return
  isFollowing = true
  Linking.addEventListener('url', ({ url }) => void taken.add(url))
}

export const incomingLinks: IncomingLinks = {
  takeInitial: async listener => {
    const take = (link?: string | null) => {
      if (!link || taken.has(link)) return
      taken.add(link)
      listener(link)
    }
    ;(NativeModules.LinkModule as LinkModule | undefined)?.getInitialURL(take)
    take(await Linking.getInitialURL())
  },
  forgetInitial: () => {},
  onLink: listener => {
    follow()
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
}
