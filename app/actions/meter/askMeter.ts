import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { type MeterOperation } from './meterOperation'

interface Command {
  send: () => void
  /** The event by which the meter responds. */
  response: MeterEvent
  /**
   * The event for a failure of this command on Android. iPhones only report that some command has failed, and `meterEvents`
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

/** The commands that the app sends to a connected meter. */
const COMMANDS = {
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

type CommandName = keyof typeof COMMANDS

export const RESPONSE_EVENTS = new Set(Object.values(COMMANDS).map(({ response }) => response))

/** What `askMeter` rejects with if the operation ends before the meter has responded. See `untilCancelled`. */
class CommandCancelled extends Error {}

/** What a command resolves to: the meter's response, or 'none' if an optional command got none. */
type Result = MeterEventPayload | 'none'

/** A command that was sent to the meter, until the code that has sent it goes on. */
export interface PendingCommand {
  command: Command
  /** Whether the operation can go on without a response. */
  isOptional: boolean
  resolve: (result: Result) => void
  reject: (reason: CommandCancelled) => void
}

/** To be called when the operation ends, so that the code that waits for the meter doesn't go on. */
export const cancelCommand = ({ pendingCommand }: MeterOperation) =>
  pendingCommand?.reject(new CommandCancelled())

const sendCommand = async (operation: MeterOperation, name: CommandName, isOptional: boolean) => {
  if (operation.isEnding) throw new CommandCancelled()
  // An earlier command is only pending if the connection was lost. Then the whole operation has begun again.
  cancelCommand(operation)

  const command: Command = COMMANDS[name]
  const result = new Promise<Result>((resolve, reject) => {
    operation.pendingCommand = { command, isOptional, resolve, reject }
    command.send()
  })
  const { pendingCommand } = operation
  try {
    return await result
  } finally {
    if (operation.pendingCommand === pendingCommand) operation.pendingCommand = undefined
  }
}

/**
 * Sends a command to the meter, and resolves to its response. If the meter fails or the person leaves the screen, the operation
 * ends, and the promise rejects.
 */
export const askMeter = (operation: MeterOperation, name: CommandName) =>
  sendCommand(operation, name, false) as Promise<MeterEventPayload>

/**
 * Like `askMeter`, but for a command without which the operation can go on. Resolves to 'none' if it fails, or if the meter
 * doesn't respond in time. Only rejects if the person leaves the screen.
 */
export const askMeterIfPossible = async (
  operation: MeterOperation,
  name: CommandName,
  timeoutMs: number,
): Promise<Result> => {
  const result = sendCommand(operation, name, true)
  const { pendingCommand } = operation
  // Does nothing if the meter has responded by then.
  setTimeout(() => pendingCommand?.resolve('none'), timeoutMs)
  try {
    return await result
  } catch (error) {
    if (error instanceof CommandCancelled) throw error
    captureException(error)
    return 'none'
  }
}

/**
 * Runs code that uses `askMeter`. If the operation ends meanwhile, the rest of that code is skipped, which is no error: whatever
 * has ended the operation also tells the person about it.
 */
export const untilCancelled = async (run: () => unknown) => {
  try {
    await run()
  } catch (error) {
    if (!(error instanceof CommandCancelled)) throw error
  }
}

/**
 * Passes an event of the meter on to the command that waits for it. Ignores all other events, since some phones send each one
 * twice.
 */
export const resolveCommand = (
  { pendingCommand }: MeterOperation,
  event: MeterEvent,
  payload: MeterEventPayload,
) => {
  if (pendingCommand?.command.response === event) pendingCommand.resolve(payload)
}

/**
 * To be called after an error of the meter: if an optional command is pending, it resolves to 'none', and the operation goes
 * on. Returns false if not, so that the caller has to end the operation.
 */
export const skipOptionalCommand = ({ pendingCommand }: MeterOperation) => {
  if (!pendingCommand?.isOptional) return false
  pendingCommand.resolve('none')
  return true
}
