import * as LocalAuthentication from 'expo-local-authentication'
import { runWhenVisible } from '../appState'
import type { Biometrics } from './types'

const NEVER = new Promise<never>(() => {})

/** A new object for each call of `check`. */
let latestCheck = {}

export const biometrics: Biometrics = {
  hasHardware: LocalAuthentication.hasHardwareAsync,
  isEnrolled: LocalAuthentication.isEnrolledAsync,
  getSupportedTypes: LocalAuthentication.supportedAuthenticationTypesAsync,
  check: async (promptMessage, cancelLabel) => {
    const thisCheck = {}
    latestCheck = thisCheck
    // Once there is a newer check, this one never resolves, so that nothing happens twice.
    const stopIfOutdated = () => (thisCheck === latestCheck ? undefined : NEVER)

    // In the background, Android would neither ask nor answer.
    await new Promise<void>(resolve => runWhenVisible(resolve))

    // The library refuses a new question while it considers an older one open. On Android that can be one that has
    // disappeared together with the app's window. iOS lacks this function, and doesn't need it.
    await LocalAuthentication.cancelAuthenticate().catch(() => {})
    await stopIfOutdated()
    return LocalAuthentication.authenticateAsync({ promptMessage, cancelLabel }).finally(stopIfOutdated)
  },
}
