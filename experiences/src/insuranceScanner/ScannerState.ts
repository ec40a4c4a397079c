import { type MessageDescriptor } from '@zelto/translations/message'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { type Press, type ScreenState } from './stageAfterPress'

/** The local addresses of the photos of the card. An empty text stands for a photo that wasn't taken. */
export interface Photos {
  front: string
  back: string
}

/** The state of the insurance scanner. */
export interface ScannerState extends ScreenState {
  /** Whether the website wants the card to be entered by hand. The website can change that while the scanner is open. */
  forceManualInput: boolean
  /** What was read from the card or typed. */
  card: InsuranceCard
  photos: Photos
  /** How many scans have failed, since the scanner was opened. The third failure and all later ones lead to `SCANNERTROUBLE`. */
  failedScans: number
  isScanning: boolean
  isSubmitting: boolean
  /** Why the last request has failed. Shown by the current screen, and dropped with it. */
  error?: MessageDescriptor
  isSMSSent: boolean
  /** The answer to the question on the screen `PRIMARY`: "yes" or "no". */
  isPrimaryInsurance: string
  hasSkipped: boolean
}

/** What happens in the scanner: a press, or the beginning or end of a request. */
export type ScannerEvent =
  | { type: 'manualInputForced'; forceManualInput: boolean }
  | { type: 'pressed'; press: Press }
  | { type: 'linkRequested' | 'linkSent' }
  | { type: 'linkFailed'; error: MessageDescriptor }
  /** The scan of the photos starts with this event if there are photos of both sides. */
  | { type: 'photosTaken'; photos: Photos }
  | { type: 'photosDiscarded' }
  | { type: 'scanSucceeded'; photos: Photos; card: InsuranceCard }
  | ({ type: 'scanFailed'; photos: Photos } & Failure)
  | { type: 'cardConfirmed'; card: InsuranceCard }
  | { type: 'primaryAnswered'; answer: string }
  | { type: 'submitStarted'; card: InsuranceCard }
  | { type: 'submitSucceeded'; isInRoviviHistory: boolean }
  | ({ type: 'submitFailed' } & Failure)

/** Why a request with the photos has failed. */
export interface Failure {
  error: MessageDescriptor
  /** False if the file of a photo couldn't be opened, so that there was no request. */
  wasSent: boolean
}
