import { Linking, NativeModules } from 'react-native'
import type { IncomingLinks } from './types'

/** A native module that some Android builds have. Its later links come as events of `Linking`. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

const taken = new Set<string>()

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
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // Some builds for Android then also tell it as the link that has opened the app.
      taken.add(url)
      listener(url)
    })
    return () => subscription.remove()
  },
}
