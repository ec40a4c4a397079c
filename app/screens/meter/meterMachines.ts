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

/** What the store knows of the meter, and what has happened since the modal was opened. */
export interface MeterSituation extends ZeltoMeterSliceState {
  hasStarted?: boolean
  /** The person has said that the serial number is that of their meter. */
  isConfirmed?: boolean
  isFinished?: boolean
}

interface Row {
  when: (situation: MeterSituation) => boolean
  /** Without one, the step on show stays. */
  step?: MeterStep
  /** The views to log. */
  viewed?: string[]
  act?: (dispatch: Dispatch, situation: MeterSituation) => void
  marks?: 'hasStarted' | 'isFinished'
}

/** Each time that something changes, the first row that fits says what to show and to do. Without one nothing happens. */
export type MeterMachine = Row[]

const hasFailed = ({ error }: MeterSituation) => error !== ''
const isFinished = (situation: MeterSituation) => !!situation.isFinished
const isIdle = ({ status }: MeterSituation) => status === ZeltoMeterStatus.IDLE
const isConnected = ({ connectedSerialNumber }: MeterSituation) => connectedSerialNumber !== ''
const isFound = (situation: MeterSituation) =>
  situation.discoveredDeviceIdentifier !== '' || isConnected(situation)
const records =
  (status: ZeltoMeterRecordsStatus) =>
  ({ recordsStatus }: MeterSituation) =>
    recordsStatus === status

const { UNREAD, UNDER_LIMIT, OVER_LIMIT, DELETING, DELETED } = ZeltoMeterRecordsStatus
const View = ViewableElement

export const pairing: MeterMachine = [
  { when: hasFailed, step: 'error', viewed: [View.PairingStepError] },
  { when: isFinished },
  // Once more after the person has left the app, which ends every use of the meter.
  {
    when: isIdle,
    step: 'looking',
    viewed: [View.PairingStepLooking],
    act: dispatch => void dispatch(pairMeter()),
  },
  // The search is under way.
  { when: situation => !isFound(situation) },
  { when: situation => !isConnected(situation), step: 'detected', viewed: [View.PairingStepDetected] },
  { when: ({ isConfirmed }) => !isConfirmed, step: 'confirmSerial', viewed: [View.PairingStepConfirm] },
  { when: records(UNREAD), step: 'pairing', viewed: [View.PairingStepCountingRecords] },
  {
    when: ({ pairedSerialNumber, connectedSerialNumber }) => pairedSerialNumber !== connectedSerialNumber,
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
  {
    when: records(DELETED),
    step: 'deletedRecords',
    viewed: [View.PairingStepDeletedRecords],
    marks: 'isFinished',
  },
  {
    when: records(UNDER_LIMIT),
    step: 'success',
    viewed: [View.PairingStepSuccess],
    marks: 'isFinished',
  },
]

export const syncing: MeterMachine = [
  { when: hasFailed, step: 'error', viewed: [View.SyncingStepError] },
  { when: isFinished },
  {
    when: situation => isIdle(situation) && !situation.hasStarted,
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    act: dispatch => void dispatch(syncMeter(true)),
    marks: 'hasStarted',
  },
  // The person has left the app. Back there, the next sync begins by itself.
  { when: isIdle, act: () => void dismissZeltoMeterConnectingModal() },
  {
    when: situation => isConnected(situation) && records(UNREAD)(situation),
    step: 'syncing',
    viewed: [View.SyncingStepProgress],
  },
  { when: records(UNDER_LIMIT), marks: 'isFinished' },
  {
    when: records(OVER_LIMIT),
    step: 'maxRecords',
    viewed: [View.SyncingStepMaxRecords],
    act: dispatch => void dispatch(zeltoMeterRecordsLimitWarning()),
  },
  { when: records(DELETING), step: 'deletingRecords', viewed: [View.SyncingStepDeletingRecords] },
  {
    when: records(DELETED),
    step: 'deletedRecords',
    viewed: [View.SyncingStepDeletedRecords],
    marks: 'isFinished',
  },
]

/** Deletes the records of the meter on request. Who loses it while they read the warning can go on from there. */
export const deleting: MeterMachine = [
  { when: isFinished },
  {
    when: situation =>
      hasFailed(situation) &&
      situation.status === ZeltoMeterStatus.DELETING &&
      !records(OVER_LIMIT)(situation),
    step: 'error',
  },
  {
    when: situation => !isFound(situation) && !situation.hasStarted,
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    marks: 'hasStarted',
  },
  // Once more after the person has left the app. After an error the step stays until they press something.
  {
    when: situation => isIdle(situation) && !hasFailed(situation),
    step: 'looking',
    viewed: [View.SyncingStepLooking],
    act: dispatch => void dispatch(startDeleteMeterData()),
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
    marks: 'isFinished',
  },
]
