export type BiometricCheck = { success: true } | { success: false; error: string }

/** Authentication by fingerprint, face or iris. */
export interface Biometrics {
  hasHardware: () => Promise<boolean>
  /** Whether a fingerprint, face or iris is set up on the device. */
  isEnrolled: () => Promise<boolean>
  /** 1 is fingerprint, 2 is face, 3 is iris. */
  getSupportedTypes: () => Promise<number[]>
  /**
   * Asks the user to authenticate. If that fails, the promise resolves with `success: false`; it does not reject. Only the
   * latest question is answered. The label of the button that cancels is only for iOS: Android has its own.
   */
  check: (prompt: string, cancelLabel: string) => Promise<BiometricCheck>
}
