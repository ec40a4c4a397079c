import * as LocalAuthentication from 'expo-local-authentication'
import { whenOnShow } from '../appState'
import type { Biometrics } from './types'

let latestQuestion = {}
const NEVER = new Promise<never>(() => {})

export const biometrics: Biometrics = {
  hasHardware: LocalAuthentication.hasHardwareAsync,
  isEnrolled: LocalAuthentication.isEnrolledAsync,
  getSupportedTypes: LocalAuthentication.supportedAuthenticationTypesAsync,
  check: async (promptMessage, cancelLabel) => {
    const question = (latestQuestion = {})
    const stopIfOld = () => (question === latestQuestion ? undefined : NEVER)
    // In the background Android would neither ask nor answer.
    await new Promise<void>(resolve => whenOnShow(resolve))
    // A question that went with its window still counts as open there, and Android would refuse each later one. iPhones
    // don't have this, and don't need it.
    await LocalAuthentication.cancelAuthenticate().catch(() => {})
    await stopIfOld()
    return LocalAuthentication.authenticateAsync({ promptMessage, cancelLabel }).finally(stopIfOld)
  },
}
