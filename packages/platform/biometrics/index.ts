import * as LocalAuthentication from 'expo-local-authentication'
import type { Biometrics } from './types'

export const biometrics: Biometrics = {
  hasHardware: LocalAuthentication.hasHardwareAsync,
  isEnrolled: LocalAuthentication.isEnrolledAsync,
  getSupportedTypes: LocalAuthentication.supportedAuthenticationTypesAsync,
  check: (promptMessage, cancelLabel) =>
    LocalAuthentication.authenticateAsync({ promptMessage, cancelLabel }),
}
