import type { Biometrics } from './types'

/** Browsers offer the app no authentication by fingerprint or face. */
export const biometrics: Biometrics = {
  hasHardware: async () => false,
  isEnrolled: async () => false,
  getSupportedTypes: async () => [],
  check: async () => ({ success: false, error: 'not_available' }),
}
