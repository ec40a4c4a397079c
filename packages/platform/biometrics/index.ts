import * as LocalAuthentication from 'expo-local-authentication'
import { whenOnShow } from '../appState'
import type { BiometricCheck, Biometrics } from './types'

export const biometrics: Biometrics = {
  hasHardware: LocalAuthentication.hasHardwareAsync,
  isEnrolled: LocalAuthentication.isEnrolledAsync,
  getSupportedTypes: LocalAuthentication.supportedAuthenticationTypesAsync,
  // In the background Android would neither ask nor answer.
  check: (promptMessage, cancelLabel) =>
    new Promise<BiometricCheck>((resolve, reject) => {
      whenOnShow(() => {
        LocalAuthentication.authenticateAsync({ promptMessage, cancelLabel }).then(resolve, reject)
      })
    }),
}
