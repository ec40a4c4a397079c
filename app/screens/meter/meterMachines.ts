import { disconnectMeter } from '../../actions/meter/disconnectMeter'
import { finishPairing } from '../../actions/meter/finishPairing'
import { zeltoMeterRecordsLimitWarning } from '../../actions/meter/meterDates'
import {
  abandonMeter,
  pairMeter,
  startDeleteMeterData,
  syncMeter,
} from '../../actions/meter/zeltoMeterActions'
import { ViewableElement } from '../../analytics/elements'
import { dismissZeltoMeterConnectingModal } from '../../navigation/modals'
import { type Dispatch } from '../../store/actions'
import { ZeltoMeterRecordsStatus, ZeltoMeterStatus } from '../../store/meter'
import { type RootState } from '../../store/rootReducer'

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

/** The state of the meter in the store, as far as it decides what a modal does. Each change of it runs the next row. */
export const selectMeterState = ({ zeltoMeter }: RootState) => {
  const { status, error, recordsStatus, connectedSerialNumber, pairedSerialNumber } = zeltoMeter
  return { status, error, recordsStatus, connectedSerialNumber, pairedSerialNumber }
}

/** What the conditions and actions of a row can read. */
export interface MeterSituation extends ReturnType<typeof selectMeterState> {
  /**
   * The Bluetooth identifier of the meter that the phone has found. A change of it runs no row: the serial number follows at
   * once, and a step for the time in between would only flash by.
   */
  discoveredDeviceIdentifier: string
  /** Whether a row with the step "looking" has run. Until then, a sync may be running that began before the modal opened. */
  hasLooked: boolean
  /** The serial number that the person has confirmed as that of their meter. */
  confirmedNumber?: string
}

type Condition = (situation: MeterSituation) => boolean

interface Row {
  when: Condition
  /** The step that the modal shows from then on. Without one, it stays at its current step. */
  step?: MeterStep
  /** The names under which analytics logs the step. */
  viewed?: string[]
  /** Asks something of the meter, or opens and closes modals. */
  act?: (dispatch: Dispatch, situation: MeterSituation) => void
}

/**
 * What a modal about the meter shows and does, as a table. Each time that the situation changes, `useMeterMachine` runs the
 * first row whose condition is true. So the order of the rows matters. If no condition is true, nothing happens.
 *
 * Leaving the app ends the connection to the meter. After the return, the meter is idle, whatever step the modal shows.
 */
export type MeterMachine = Row[]

/** After one of these steps, no row runs any more. */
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
/** The meter is in use for the deletion, and not for a sync that was still running when the modal opened. */
const isForReset: Condition = ({ status }) => status === ZeltoMeterStatus.DELETING
/** The meter is connected, and has sent its serial number. */
const isConnected: Condition = ({ connectedSerialNumber }) => connectedSerialNumber !== ''
const isFound: Condition = situation => situation.discoveredDeviceIdentifier !== '' || isConnected(situation)
/** False again if another meter connects after the person has confirmed the number of the first one. */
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

/** Pairs the first meter that the phone finds, once the person has confirmed its serial number. */
export const pairing: MeterMachine = [
  { when: hasFailed, step: 'error', viewed: [View.PairingStepError] },
  // When the modal opens, and after the person has left the app and returned.
  {
    when: isIdle,
    step: 'looking',
    viewed: [View.PairingStepLooking],
    act: dispatch => void dispatch(pairMeter()),
  },
  // The phone is still searching.
  { when: not(isFound) },
  // Rarely shown, because the serial number usually arrives before the next row runs.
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

/** Syncs the meter. There is no step for a success: the modal with the result takes the place of this one. */
export const syncing: MeterMachine = [
  { when: hasFailed, step: 'error', viewed: [View.SyncingStepError] },
  {
    when: all(isIdle, not(hasLooked)),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    act: dispatch => void dispatch(syncMeter(true)),
  },
  // The person has left the app and returned. The app then starts another sync by itself, so the modal closes. That sync also
  // reads a full meter, because people are asked to empty it only once a day.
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

/** Deletes the records of the meter, at the person's request. The search for the meter begins before the modal opens. */
export const deleting: MeterMachine = [
  {
    // If the connection is lost while the person is reading the warning ("over limit"), their press starts another search
    // instead.
    when: all(isForReset, hasFailed, not(records(OVER_LIMIT))),
    step: 'error',
  },
  {
    when: all(not(isFound), not(hasLooked)),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
  },
  // The person has left the app and returned. After an error, the step stays until they press a button.
  {
    when: all(isIdle, not(hasFailed)),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    act: dispatch => void dispatch(startDeleteMeterData()),
  },
  // The readings since the last sync are read before they can be deleted.
  {
    when: all(isForReset, isConnected, records(UNREAD)),
    step: 'syncing',
  },
  // A sync that was still running has found the meter too full, and hasn't read it. It is ended, so that the deletion can
  // begin, which reads the meter first.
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
