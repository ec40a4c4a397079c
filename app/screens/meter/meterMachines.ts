import { disconnectMeter } from '../../actions/meter/disconnectMeter'
import { finishPairing } from '../../actions/meter/finishPairing'
import {
  abandonMeter,
  pairMeter,
  startDeleteMeterData,
  syncMeter,
  zeltoMeterRecordsLimitWarning,
} from '../../actions/meter/zeltoMeterActions'
import { ViewableElement } from '../../analytics/elements'
import { dismissZeltoMeterConnectingModal } from '../../navigation/modals'
import { type Dispatch } from '../../store/actions'
import { ZeltoMeterRecordsStatus, ZeltoMeterStatus } from '../../store/meter'
import { type ZeltoMeterSliceState } from '../../store/slices/zeltoMeter'

export type MeterStep =
  | 'looking'
  | 'detected'
  | 'confirmSerial'
  | 'pairing'
  | 'syncing'
  | 'maxRecords'
  | 'addReadings'
  | 'confirmDelete'
  | 'deletingRecords'
  | 'deletedRecords'
  | 'success'
  | 'error'

/** What the store knows of the meter, and what has happened on the page. */
export interface MeterSituation extends ZeltoMeterSliceState {
  /** The page has begun to look for the meter. Until then, a sync may still run that had begun before the page opened. */
  hasLooked: boolean
  /** The serial number of which the person has said that it is that of their meter. */
  confirmedNumber?: string
}

type Condition = (situation: MeterSituation) => boolean

interface Row {
  when: Condition
  /** Without one, the step on show stays. */
  step?: MeterStep
  /** The views to log. */
  viewed?: string[]
  act?: (dispatch: Dispatch, situation: MeterSituation) => void
}

/**
 * What a page about the meter shows and does. Each time that something changes, the first row that fits counts. Without one
 * nothing happens.
 *
 * Whoever leaves the app ends the use of the meter, whatever step they were at: back there, the page finds it idle.
 */
export type MeterMachine = Row[]

/** After one of these nothing happens any more. */
export const LAST_STEPS: MeterStep[] = ['success', 'deletedRecords', 'error']

const not =
  (condition: Condition): Condition =>
  situation =>
    !condition(situation)
const all =
  (...conditions: Condition[]): Condition =>
  situation =>
    conditions.every(condition => condition(situation))

const hasFailed: Condition = ({ error }) => error !== ''
const hasLooked: Condition = situation => situation.hasLooked
const isIdle: Condition = ({ status }) => status === ZeltoMeterStatus.IDLE
/** The search or the connection is that of a reset, and not of a sync that was still running. */
const isForReset: Condition = ({ status }) => status === ZeltoMeterStatus.DELETING
/** Its serial number was read. */
const isConnected: Condition = ({ connectedSerialNumber }) => connectedSerialNumber !== ''
const isFound: Condition = situation => situation.discoveredDeviceIdentifier !== '' || isConnected(situation)
/** Another meter may answer after the person has confirmed the number of the first. */
const isConfirmed: Condition = ({ confirmedNumber, connectedSerialNumber }) =>
  confirmedNumber === connectedSerialNumber
const isPaired: Condition = ({ pairedSerialNumber, connectedSerialNumber }) =>
  pairedSerialNumber === connectedSerialNumber
const records =
  (status: ZeltoMeterRecordsStatus): Condition =>
  ({ recordsStatus }) =>
    recordsStatus === status

const { UNREAD, UNDER_LIMIT, OVER_LIMIT, DELETING, DELETED } = ZeltoMeterRecordsStatus
const View = ViewableElement

/** Pairs the meter that is found first, once the person has confirmed its number. */
export const pairing: MeterMachine = [
  { when: hasFailed, step: 'error', viewed: [View.PairingStepError] },
  // As the page opens, and after the person has left the app.
  {
    when: isIdle,
    step: 'looking',
    viewed: [View.PairingStepLooking],
    act: dispatch => void dispatch(pairMeter()),
  },
  // The search is under way.
  { when: not(isFound) },
  // Seldom seen: mostly the next change is that the serial number was read.
  { when: not(isConnected), step: 'detected', viewed: [View.PairingStepDetected] },
  { when: not(isConfirmed), step: 'confirmSerial', viewed: [View.PairingStepConfirm] },
  { when: records(UNREAD), step: 'pairing', viewed: [View.PairingStepCountingRecords] },
  {
    when: not(isPaired),
    step: 'pairing',
    act: (dispatch, { discoveredDeviceIdentifier, connectedSerialNumber }) =>
      void dispatch(finishPairing(discoveredDeviceIdentifier, connectedSerialNumber)),
  },
  {
    when: records(OVER_LIMIT),
    step: 'maxRecords',
    viewed: [View.PairingStepMaxRecords, View.PairingStepSuccess],
    act: dispatch => void dispatch(zeltoMeterRecordsLimitWarning()),
  },
  { when: records(DELETING), step: 'deletingRecords', viewed: [View.PairingStepDeletingRecords] },
  { when: records(DELETED), step: 'deletedRecords', viewed: [View.PairingStepDeletedRecords] },
  { when: records(UNDER_LIMIT), step: 'success', viewed: [View.PairingStepSuccess] },
]

/** Syncs the meter. The page with the result takes the place of this one. */
export const syncing: MeterMachine = [
  { when: hasFailed, step: 'error', viewed: [View.SyncingStepError] },
  {
    when: all(isIdle, not(hasLooked)),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    act: dispatch => void dispatch(syncMeter(true)),
  },
  // The person has left the app. Back there, the next sync begins by itself, and also reads a full meter: people are asked to
  // empty it only once a day. So nobody has to go on typing their readings.
  { when: isIdle, act: () => void dismissZeltoMeterConnectingModal() },
  {
    when: all(isConnected, records(UNREAD)),
    step: 'syncing',
    viewed: [View.SyncingStepProgress],
  },
  {
    when: records(OVER_LIMIT),
    step: 'maxRecords',
    viewed: [View.SyncingStepMaxRecords],
    act: dispatch => void dispatch(zeltoMeterRecordsLimitWarning()),
  },
  { when: records(DELETING), step: 'deletingRecords', viewed: [View.SyncingStepDeletingRecords] },
  { when: records(DELETED), step: 'deletedRecords', viewed: [View.SyncingStepDeletedRecords] },
]

/** Deletes the records of the meter on request. Its search has begun before the page opens. */
export const deleting: MeterMachine = [
  {
    // Not if the meter is lost while the person reads the warning: their press looks for it anew.
    when: all(isForReset, hasFailed, not(records(OVER_LIMIT))),
    step: 'error',
  },
  {
    when: all(not(isFound), not(hasLooked)),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
  },
  // The person has left the app. After an error the step stays until they press something.
  {
    when: all(isIdle, not(hasFailed)),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    act: dispatch => void dispatch(startDeleteMeterData()),
  },
  // What was measured since the last sync is kept first.
  {
    when: all(isForReset, isConnected, records(UNREAD)),
    step: 'syncing',
  },
  // A sync has found that the meter is too full, and hasn't read it. It makes room for the reset, which reads it first.
  {
    when: all(not(isForReset), records(OVER_LIMIT)),
    act: dispatch => void dispatch(disconnectMeter()),
  },
  // Analytics expects both of these views twice.
  {
    when: records(OVER_LIMIT),
    step: 'confirmDelete',
    viewed: [View.ManualResetStepDeleteRecords, View.ManualResetStepDeleteRecords],
  },
  {
    when: records(DELETING),
    step: 'deletingRecords',
    viewed: [View.ManualResetStepDeletingRecords, View.ManualResetStepDeletingRecords],
  },
  {
    when: records(DELETED),
    step: 'deletedRecords',
    viewed: [View.ManualResetStepDeletedRecords],
    act: dispatch => void dispatch(abandonMeter()),
  },
]
