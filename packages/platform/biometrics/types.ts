/** The answer to a request to authenticate. */
export type BiometricCheck = { success: true } | { success: false; error: string }

/** Authentication by fingerprint, face or iris. */
export interface Biometrics {
  hasHardware: () => Promise<boolean>
  /** Whether a fingerprint, face or iris is set up on the device. */
  isEnrolled: () => Promise<boolean>
  /** 1 is fingerprint, 2 is face, 3 is iris. */
  getSupportedTypes: () => Promise<number[]>
  /**
   * Asks the person to authenticate. If that fails, the promise resolves with `success: false`; it does not reject. A
   * later call replaces an earlier one, whose promise then stays pending for ever. `cancelLabel` is only for iOS:
   * Android has its own.
   */
  check: (prompt: string, cancelLabel: string) => Promise<BiometricCheck>
}
