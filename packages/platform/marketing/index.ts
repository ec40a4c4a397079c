import type Braze from '@braze/react-native-sdk'
import { useEffect } from 'react'
import { Platform } from 'react-native'
import { nativeConfiguration } from '../configuration'
import { captureException } from '../crashReporter'
import { isAndroid, isIOS } from '../name'
import type { BrazeViewProps, Marketing } from './types'

/** The maker of the SDK hasn't tried it on Android 7.0, which is 24. */
const isTooOld = () => isAndroid() && Number(Platform.Version) < 25

/** Undefined for a build without keys, and on a phone that is too old: the SDK is never loaded then, and nothing is sent. */
const findKeys = () => {
  if (isTooOld()) return undefined
  const { BRAZE_API_KEY_IOS, BRAZE_API_KEY_ANDROID, BRAZE_ENDPOINT: endpoint } = nativeConfiguration
  const apiKey = isIOS() ? BRAZE_API_KEY_IOS : BRAZE_API_KEY_ANDROID
  return apiKey && endpoint ? { apiKey, endpoint } : undefined
}

/** Set once it is initialized: it ignores all calls before that. */
let sdk: typeof Braze | undefined
let currentUser: string | undefined
/** What the current user has done before the SDK was initialized. */
let earlyEvents: Parameters<Marketing['logCustomEvent']>[] = []

const initialize = async () => {
  const keys = findKeys()
  if (sdk || !keys || !currentUser) return
  // On Android the SDK shows its first messages in the window that the app has when the SDK is loaded. So that is done only now.
  const library = (await import('@braze/react-native-sdk')).default
  library.initialize(keys.apiKey, keys.endpoint)
  // Otherwise the SDK goes on with the user of its last run, who may be somebody else.
  library.changeUser(currentUser)
  sdk = library

  for (const event of earlyEvents) void marketing.logCustomEvent(...event)
  earlyEvents = []
}

export const marketing: Marketing = {
  changeUser: async id => {
    // What one person has done must not count for the next.
    if (id !== currentUser) earlyEvents = []
    currentUser = id
    sdk?.changeUser(id)
  },

  logCustomEvent: async (name, properties = {}) => {
    if (sdk) {
      // The SDK takes no empty values (`logCustomEvent` in its index.d.ts).
      const filled = Object.entries(properties).filter(([, value]) => value != null)
      sdk.logCustomEvent(name, Object.fromEntries(filled))
    } else if (findKeys()) {
      earlyEvents.push([name, properties])
    }
  },
}

/** Draws nothing: the SDK shows the messages above the app by itself. */
export const BrazeView = ({ delayTimer, whenNoWindowIsOpen }: BrazeViewProps) => {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let isMounted = true
    const startAfterDelay = () => {
      timer = setTimeout(() => {
        let isFreeNow = true
        whenNoWindowIsOpen(() => {
          if (isFreeNow) void initialize().catch(captureException)
          // A window has just closed. If it was the form for a reading, guidance may follow, so the delay begins anew.
          else if (isMounted) startAfterDelay()
        })
        isFreeNow = false
      }, delayTimer)
    }
    startAfterDelay()
    return () => {
      isMounted = false
      clearTimeout(timer)
    }
  }, [delayTimer, whenNoWindowIsOpen])
  return null
}
