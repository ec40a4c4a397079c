import { DeviceManager, type MeterEvent } from '@zelto/platform/bloodMeter'

export interface Command {
  send: () => void
  /** The event by which the meter responds. */
  response: MeterEvent
  /**
   * The event for a failure of this command on Android. iPhones only report that some command has failed, and `meterEventHandlers`
   * then uses this name for it.
   */
  error?: MeterEvent
}

const readRecords = ({ onlyNew }: { onlyNew: boolean }) => {
  // Readings of a control solution only test the meter.
  const withQualityControl = false
  DeviceManager.readRecords(onlyNew, withQualityControl)
}
const readCountOfAllRecords = () => DeviceManager.readRecordsCount(/* onlyNew */ false)

/** The commands that the app sends to a connected meter (`askMeter`). */
export const COMMANDS = {
  // Without an `error`, so that an iPhone's report of a failed command is ignored: it may be about the search for the meter,
  // which ends at the same moment.
  serialNumber: { send: () => DeviceManager.readSerialNumber(), response: 'serialNumberRead' },
  recordsCount: {
    send: readCountOfAllRecords,
    response: 'recordsCountRead',
    error: 'readRecordsCountError',
  },
  newRecords: {
    send: () => readRecords({ onlyNew: true }),
    response: 'recordsRead',
    error: 'readNewRecordsError',
  },
  allRecords: {
    send: () => readRecords({ onlyNew: false }),
    response: 'recordsRead',
    error: 'readNewRecordsError',
  },
  clock: { send: () => DeviceManager.setTime(Date.now()), response: 'timeSet', error: 'timeSetError' },
  deletion: {
    send: () => DeviceManager.deleteRecords(),
    response: 'recordsDeleted',
    error: 'deleteRecordsError',
  },
} satisfies Record<string, Command>

export type CommandName = keyof typeof COMMANDS

/** The events by which the meter responds to any of the commands. */
export const RESPONSE_EVENTS = new Set(Object.values(COMMANDS).map(({ response }) => response))
