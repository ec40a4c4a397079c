import { color } from '@zelto/tokens/color'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { type StatusIconName } from './StatusIcon'

/** What `ZMConnectingScreen` shows in one step. */
export interface ZMStepMapEntry {
  title: MessageDescriptor
  descriptionTop: MessageDescriptor
  descriptionBottom?: MessageDescriptor
  /** How far the ring is filled, from 0 to 100. */
  percentDone: number
  statusIcon?: StatusIconName
  progressCircleColor?: string
  /** Shows the back of the meter, which has its serial number. */
  flipMeter?: boolean
  showSerial?: boolean
  showBiomarkerButtons?: boolean
  /** Dots after the title, which say that something is going on. */
  showEllipses?: boolean
  showCancel?: boolean
  primaryButtonLabel?: MessageDescriptor
  supportLinkLabel?: MessageDescriptor
}

/** The steps of an operation by their names. Each operation begins with "looking", which looks for the meter. */
export type StepMap = { looking: ZMStepMapEntry } & Partial<Record<string, ZMStepMapEntry>>

const warning = { statusIcon: 'warning', progressCircleColor: color.phosphorousOrange500 } as const

const error = { percentDone: 0, statusIcon: 'error', showCancel: true } as const

const support = {
  descriptionBottom: messages.meterErrorDescriptionBottom,
  supportLinkLabel: messages.readSupportArticle,
}

const noMeter: ZMStepMapEntry = {
  title: messages.meterConnectingErrorTitle,
  descriptionTop: messages.meterConnectingErrorDescriptionTop,
  ...error,
}

const looking: ZMStepMapEntry = {
  title: messages.meterLookingTitle,
  descriptionTop: messages.meterLookingDescription,
  percentDone: 0,
  showEllipses: true,
}

const maxRecords: ZMStepMapEntry = {
  title: messages.meterConnectedApproachingLimitTitle,
  descriptionTop: messages.meterApproachingLimitDescription,
  percentDone: 80,
  ...warning,
  primaryButtonLabel: messages.seeNextSteps,
}

const confirmDelete: ZMStepMapEntry = {
  title: messages.resetMeterHistoryTitle,
  descriptionTop: messages.resetMeterHistoryDescriptionTop,
  descriptionBottom: messages.resetMeterHistoryDescriptionBottom,
  percentDone: 80,
  ...warning,
  showCancel: true,
  primaryButtonLabel: messages.resetMeter,
}

const deletingRecords: ZMStepMapEntry = {
  title: messages.resettingMeterHistoryTitle,
  descriptionTop: messages.resettingMeterHistoryDescription,
  percentDone: 90,
  showEllipses: true,
}

const deletedRecords: ZMStepMapEntry = {
  title: messages.resettingMeterHistorySuccessTitle,
  descriptionTop: messages.resettingMeterHistorySuccessDescriptionTop,
  percentDone: 100,
  statusIcon: 'check',
  primaryButtonLabel: messages.done,
}

/** The steps that follow `maxRecords`: the meter is nearly full, and has to delete its readings. */
const dataLimit = {
  addReadings: {
    title: messages.addRecentReadingsTitle,
    descriptionTop: messages.addRecentReadingsDescription,
    percentDone: 80,
    ...warning,
    showBiomarkerButtons: true,
    showCancel: true,
    primaryButtonLabel: messages.next,
  },
  confirmDelete,
  deletingRecords,
  deletedRecords,
} satisfies Record<string, ZMStepMapEntry>

const syncing: ZMStepMapEntry = {
  title: messages.meterSyncingTitle,
  descriptionTop: messages.meterSyncingDescription,
  percentDone: 80,
  showEllipses: true,
}

/** What the app does with the meter while `ZMConnectingScreen` is open. Each operation has a map of its steps below. */
export type MeterOperation = 'pair' | 'sync' | 'delete'

/** Connects a new meter to the app. */
export const ZMPairingScreenStepMap: StepMap = {
  looking,
  detected: {
    title: messages.meterDetectedTitle,
    descriptionTop: messages.meterDetectedDescription,
    percentDone: 33,
    showEllipses: true,
  },
  confirmSerial: {
    title: messages.meterConfirmTitle,
    descriptionTop: messages.meterConfirmDescriptionTop,
    descriptionBottom: messages.meterConfirmDescriptionBottom,
    percentDone: 66,
    flipMeter: true,
    showSerial: true,
    showCancel: true,
    primaryButtonLabel: messages.confirm,
    supportLinkLabel: messages.readSupportArticle,
  },
  pairing: {
    title: messages.pairingMeterTitle,
    descriptionTop: messages.pairingMeterDescription,
    percentDone: 80,
    showEllipses: true,
  },
  maxRecords: { ...maxRecords, title: messages.meterPairedApproachingLimitTitle },
  ...dataLimit,
  success: {
    title: messages.meterSuccessTitle,
    descriptionTop: messages.meterSuccessDescriptionTop,
    descriptionBottom: messages.meterSuccessDescriptionBottom,
    percentDone: 100,
    statusIcon: 'check',
    primaryButtonLabel: messages.done,
  },
  error: {
    title: messages.meterPairingErrorTitle,
    descriptionTop: messages.meterPairingErrorDescriptionTop,
    ...error,
    ...support,
  },
}

/** Loads the readings of the meter. */
export const ZMManualSyncScreenStepMap: StepMap = {
  looking,
  syncing,
  maxRecords,
  ...dataLimit,
  error: { ...noMeter, ...support },
}

/** Deletes the readings of the meter, when the patient asks for it in the settings. Before that, the new ones are loaded. */
export const ZMDeletingScreenStepMap: StepMap = {
  looking,
  syncing: { ...syncing, percentDone: 15 },
  confirmDelete: { ...confirmDelete, title: messages.manualResetMeterHistoryTitle, percentDone: 33 },
  deletingRecords: { ...deletingRecords, percentDone: 66 },
  deletedRecords,
  error: noMeter,
}
