export type BiometricCheck = { success: true } | { success: false; error: string }

/** How the device knows its owner by the body. */
export interface Biometrics {
  hasHardware: () => Promise<boolean>
  /** Whether the owner has shown the device a finger or a face. */
  isEnrolled: () => Promise<boolean>
  /** 1 stands for fingerprints, 2 for faces, 3 for irises. */
  getSupportedTypes: () => Promise<number[]>
  /** Asks the person to prove who they are. A refusal is an answer, not a rejection. */
  check: (prompt: string) => Promise<BiometricCheck>
}
