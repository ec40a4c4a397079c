import { NativeModules } from 'react-native'

/** A native module of some Android builds. As long as the app runs, it reports the link that launched the app. */
interface LinkModule {
  getInitialURL: (callback: (link?: string | null) => void) => void
}

let isReported = false

/** Calls the listener with the link that launched the app, but only once: in later windows of Android that link is outdated. */
export const reportLaunchLink = (listener: (link: string) => void) => {
  const linkModule = NativeModules.LinkModule as LinkModule | undefined
  if (!linkModule || isReported) return
  linkModule.getInitialURL(link => {
    if (!link) return
    isReported = true
    listener(link)
  })
}
