import { type MessageDescriptor } from '@zelto/translations/message'
import { type InsuranceCard } from '@zelto/wire/insurance'
import { isPhoneBrowser } from '../insurance/isPhoneBrowser'
import { readCard } from './readCard'
import { Stage } from './Stage'

/** The addresses of the photos, or empty texts. */
export interface Photos {
  front: string
  back: string
}

/** What leads from one screen to another. */
export type Press = 'continue' | 'back' | 'noCard' | 'skip'

export interface Scanner {
  stage: Stage
  isPhone: boolean
  /** The host wants the data to be typed. */
  isForced: boolean
  card: InsuranceCard
  photos: Photos
  failedScans: number
  isProcessing: boolean
  isSubmitting: boolean
  /** Why the last request has failed. */
  error?: MessageDescriptor
  isSMSSent: boolean
  isPrimaryInsurance: string
  useNonSubmitMessage: boolean
  hasSwitchedToManual: boolean
}

type ScannerEvent =
  | { type: 'force'; isForced: boolean }
  | { type: 'press'; press: Press }
  | { type: 'sendLink' | 'linkSent' }
  | { type: 'linkFailed'; error: MessageDescriptor }
  | { type: 'takePhotos'; photos: Photos }
  | { type: 'retakePhotos' | 'scan' }
  | { type: 'scanned'; photos: Photos; card: InsuranceCard }
  /** `isRead` unless a photo couldn't be read, so that nothing was sent. */
  | { type: 'scanFailed'; photos: Photos; error: MessageDescriptor; isRead: boolean }
  | { type: 'review'; card: InsuranceCard }
  | { type: 'selectPrimary'; answer: string }
  | { type: 'submit'; card: InsuranceCard }
  | { type: 'submitted'; isInRoviviHistory: boolean }
  | { type: 'submissionFailed'; error: MessageDescriptor; isRead: boolean }

const MOST_FAILED_SCANS = 3

const noPhotos = { photos: { front: '', back: '' }, isProcessing: false }

const firstStage = (isForced: boolean) => (isForced ? Stage.MANUAL : Stage.INITIAL)

export const start = (
  isForced: boolean,
  initialInsurance?: InsuranceCard,
  isPhone = isPhoneBrowser,
): Scanner => ({
  ...noPhotos,
  stage: firstStage(isForced),
  isPhone,
  isForced,
  card: readCard(initialInsurance),
  failedScans: 0,
  isSubmitting: false,
  isSMSSent: false,
  isPrimaryInsurance: 'yes',
  useNonSubmitMessage: false,
  hasSwitchedToManual: isForced,
})

const show = (held: Scanner, stage: Stage): Scanner => ({ ...held, stage, error: undefined })

const stageAfter = ({ stage, isForced, isPhone, hasSwitchedToManual }: Scanner, press: Press) => {
  const way = isPhone ? Stage.CAPTURE : Stage.SMS
  const next: Partial<Record<Stage, Partial<Record<Press, Stage>>>> = {
    [Stage.INITIAL]: { continue: isForced ? Stage.MANUAL : way, noCard: Stage.MANUAL },
    [Stage.SMS]: { noCard: Stage.MANUAL },
    [Stage.CAPTURE]: { noCard: Stage.MANUAL },
    [Stage.SCANNERTROUBLE]: { back: Stage.CAPTURE, continue: Stage.MANUAL },
    [Stage.PRIMARY]: { back: hasSwitchedToManual ? Stage.MANUAL : Stage.CAPTURE },
    [Stage.MANUAL]: { skip: Stage.CONFIRMATION },
  }
  return next[stage]?.[press] ?? stage
}

/** A scan's result counts only while the person is waiting for it: by now they may be typing, or have other photos. */
const endScan = (held: Scanner, photos: Photos, result: Partial<Scanner>): Scanner => {
  if (held.photos.front !== photos.front || held.photos.back !== photos.back) return held
  return { ...held, isProcessing: false, ...(held.stage === Stage.CAPTURE && result) }
}

/** What follows from a press, or from the answer to a request. */
export const advance = (held: Scanner, event: ScannerEvent): Scanner => {
  switch (event.type) {
    case 'force':
      return { ...show(held, firstStage(event.isForced)), isForced: event.isForced }
    case 'press':
      return {
        ...show(held, stageAfter(held, event.press)),
        useNonSubmitMessage: held.useNonSubmitMessage || event.press === 'skip',
        hasSwitchedToManual:
          held.hasSwitchedToManual || (event.press === 'noCard' && held.stage !== Stage.SMS),
      }
    case 'sendLink':
      return { ...held, error: undefined }
    case 'linkSent':
      return { ...held, isSMSSent: true }
    case 'linkFailed':
      // On another screen nobody would know what has failed.
      return held.stage === Stage.SMS ? { ...held, error: event.error } : held
    case 'takePhotos':
      return { ...held, photos: event.photos }
    case 'retakePhotos':
      return { ...held, ...noPhotos, card: readCard(), error: undefined }
    case 'scan':
      return { ...held, isProcessing: true, error: undefined }
    case 'scanned':
      return endScan(held, event.photos, { card: event.card })
    case 'scanFailed': {
      const { photos, error, isRead } = event
      const failedScans = held.failedScans + Number(isRead)
      const isTrouble = isRead && failedScans >= MOST_FAILED_SCANS
      return endScan(held, photos, {
        failedScans,
        ...(isTrouble ? { stage: Stage.SCANNERTROUBLE } : { error }),
      })
    }
    case 'review':
      return { ...show(held, Stage.PRIMARY), card: event.card }
    case 'selectPrimary':
      return { ...held, isPrimaryInsurance: event.answer }
    case 'submit':
      return { ...held, card: event.card, isSubmitting: true, error: undefined }
    case 'submitted':
      return {
        ...show(held, event.isInRoviviHistory ? Stage.NONEMAILCONFIRMATION : Stage.CONFIRMATION),
        ...noPhotos,
        isSubmitting: false,
      }
    case 'submissionFailed':
      // With a photo that can't be read the data could never be sent.
      return { ...held, ...(!event.isRead && noPhotos), isSubmitting: false, error: event.error }
  }
}
