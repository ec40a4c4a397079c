// How the state of the insurance scanner changes. `useInsuranceScanner.ts` holds the state and sends the requests.

import { type InsuranceCard } from '@zelto/wire/insurance'
import { isPhoneBrowser } from '../insurance/isPhoneBrowser'
import { emptyCard, completeCard } from './cardValues'
import { type Failure, type Photos, type ScannerEvent, type ScannerState } from './ScannerState'
import { Stage } from './Stage'
import { stageAfterPress } from './stageAfterPress'

/** Whether the photos can be scanned. */
export const hasBothSides = ({ front, back }: Photos) => !!front && !!back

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
