/**
 * The screens of the insurance scanner. `stageAfterPress.ts` says which buttons lead from one to the next. Websites import
 * the names, so these stay as they are.
 */
export const Stage = {
  /** An introduction. */
  INITIAL: 'initial',
  /** Only on computers: sends a link to the person's phone, which has the camera. */
  SMS: 'sms',
  /** Only on phones: takes photos of the card, and shows what was read from them. */
  CAPTURE: 'capture',
  /** Three scans have failed. */
  SCANNERTROUBLE: 'scannertrouble',
  /** The form for people who type the data of the card. */
  MANUAL: 'manual',
  /** Asks whether this is the person's primary insurance. */
  PRIMARY: 'primary',
  /** The end of the flow. */
  CONFIRMATION: 'confirmation',
  /** The end of the flow within the health history, where no email follows. */
  NONEMAILCONFIRMATION: 'nonemailconfirmation',
} as const

export type Stage = (typeof Stage)[keyof typeof Stage]
