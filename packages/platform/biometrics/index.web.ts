import type { Biometrics } from './types'

export const biometrics: Biometrics = {
  hasHardware: async () => false,
  isEnrolled: async () => false,
  getSupportedTypes: async () => [],
  check: async () => ({ success: false, error: 'not_available' }),
}
