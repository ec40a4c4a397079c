// The state of the insurance scanner, and how it changes. `useInsuranceScanner.ts` holds the state and sends the requests.

import { type MessageDescriptor } from '@zelto/translations/message'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { isPhoneBrowser } from '../insurance/isPhoneBrowser'
import { emptyCard, completeCard } from './cardValues'
import { Stage } from './Stage'
import { type Press, type ScreenState, stageAfterPress } from './stageAfterPress'

/** The local addresses of the photos of the card. An empty text stands for a photo that wasn't taken. */
export interface Photos {
  front: string
  back: string
}

/** Whether the photos can be scanned. */
export const hasBothSides = ({ front, back }: Photos) => !!front && !!back

export interface ScannerState extends ScreenState {
  /** Whether the website wants the card to be entered by hand. The website can change that while the scanner is open. */
  forceManualInput: boolean
  /** What was read from the card or typed. */
  card: InsuranceCard
  photos: Photos
  /** The number of failed scans. Another try doesn't reset it, so its failure leads to `SCANNERTROUBLE` at once. */
  failedScans: number
  isScanning: boolean
  isSubmitting: boolean
  /** Why the last request has failed. Shown by the current screen, and dropped with it. */
  error?: MessageDescriptor
  isSMSSent: boolean
  /** The answer on the screen `PRIMARY`: "yes" or "no". */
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

interface Failure {
  error: MessageDescriptor
  /** False if the file of a photo couldn't be opened, so that there was no request. */
  wasSent: boolean
}

const MAX_FAILED_SCANS = 3

const withoutPhotos = { photos: { front: '', back: '' }, isScanning: false }

const firstStage = (forceManualInput: boolean) => (forceManualInput ? Stage.MANUAL : Stage.INITIAL)

interface Start {
  forceManualInput: boolean
  initialInsurance?: InsuranceCard
  /** Only tests set it. */
  isPhone?: boolean
}

export const startScanner = ({
  forceManualInput,
  initialInsurance,
  isPhone = isPhoneBrowser,
}: Start): ScannerState => ({
  ...withoutPhotos,
  stage: firstStage(forceManualInput),
  isPhone,
  forceManualInput,
  card: completeCard(initialInsurance),
  failedScans: 0,
  isSubmitting: false,
  isSMSSent: false,
  isPrimaryInsurance: 'yes',
  hasSkipped: false,
  hasSwitchedToManual: forceManualInput,
})

/** Opens another screen. An error of the previous one isn't shown there. */
const showStage = (state: ScannerState, stage: Stage): ScannerState => ({ ...state, stage, error: undefined })

/**
 * Applies the result of a scan, unless the person is typing the data on another screen by now. If the photos have changed
 * since, the result is ignored altogether: `isScanning` was set anew with the photos.
 */
const endScan = (state: ScannerState, photos: Photos, result: Partial<ScannerState>): ScannerState => {
  const hasSamePhotos = state.photos.front === photos.front && state.photos.back === photos.back
  if (!hasSamePhotos) return state
  const isResultShown = state.stage === Stage.CAPTURE
  return { ...state, isScanning: false, ...(isResultShown && result) }
}

/** What a failed scan changes in the state. */
const afterFailedScan = (state: ScannerState, { error, wasSent }: Failure): Partial<ScannerState> => {
  // Only the scanner's own failures count. A photo that can't be opened has to be taken again.
  if (!wasSent) return { error }
  const failedScans = state.failedScans + 1
  return failedScans < MAX_FAILED_SCANS
    ? { failedScans, error }
    : { failedScans, stage: Stage.SCANNERTROUBLE }
}

/** Returns the state after an event. */
export const scannerReducer = (state: ScannerState, event: ScannerEvent): ScannerState => {
  switch (event.type) {
    case 'manualInputForced': {
      const { forceManualInput } = event
      return { ...showStage(state, firstStage(forceManualInput)), forceManualInput }
    }
    case 'pressed':
      return {
        ...showStage(state, stageAfterPress(state, event.press)),
        hasSkipped: state.hasSkipped || event.press === 'skip',
        hasSwitchedToManual: state.hasSwitchedToManual || event.press === 'noCard',
      }

    case 'linkRequested':
      return { ...state, error: undefined }
    case 'linkSent':
      return { ...state, isSMSSent: true }
    case 'linkFailed':
      // On another screen, nobody would know what the error is about.
      return state.stage === Stage.SMS ? { ...state, error: event.error } : state

    case 'photosTaken': {
      const isScanning = hasBothSides(event.photos)
      return { ...state, photos: event.photos, isScanning, error: isScanning ? undefined : state.error }
    }
    case 'photosDiscarded':
      return { ...state, ...withoutPhotos, card: emptyCard, error: undefined }
    case 'scanSucceeded':
      return endScan(state, event.photos, { card: event.card })
    case 'scanFailed':
      return endScan(state, event.photos, afterFailedScan(state, event))

    case 'cardConfirmed':
      return { ...showStage(state, Stage.PRIMARY), card: event.card }
    case 'primaryAnswered':
      return { ...state, isPrimaryInsurance: event.answer }

    case 'submitStarted':
      return { ...state, card: event.card, isSubmitting: true, error: undefined }
    case 'submitSucceeded': {
      const lastStage = event.isInRoviviHistory ? Stage.NONEMAILCONFIRMATION : Stage.CONFIRMATION
      return { ...showStage(state, lastStage), ...withoutPhotos, isSubmitting: false }
    }
    case 'submitFailed': {
      const failed = { ...state, isSubmitting: false, error: event.error }
      // A photo that can't be opened would make every further submit fail, too. So the next one goes without photos.
      return event.wasSent ? failed : { ...failed, ...withoutPhotos }
    }
  }
}
