export const Stage = {
  /** On a desktop: a link for the phone is asked for. */
  SMS: 'sms',
  CAPTURE: 'capture',
  PRIMARY: 'primary',
  MANUAL: 'manual',
  CONFIRMATION: 'confirmation',
  /** The same within the health history, which goes on without an email. */
  NONEMAILCONFIRMATION: 'nonemailconfirmation',
  INITIAL: 'initial',
  /** Three scans have failed. */
  SCANNERTROUBLE: 'scannertrouble',
} as const

export type Stage = (typeof Stage)[keyof typeof Stage]
