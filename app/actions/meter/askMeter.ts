import { type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { type Command, type CommandName, COMMANDS } from './meterCommands'
import { type MeterOperation } from './meterOperation'

/** What `askMeter` rejects with if the operation ends before the meter has responded. See `untilCancelled`. */
export class CommandCancelled extends Error {}

/** What a command resolves to: the meter's response, or 'none' if an optional command got none. */
type Result = MeterEventPayload | 'none'

/** A command whose sender is still waiting for the meter's response. */
export interface PendingCommand {
  command: Command
  /** Whether the operation can go on without a response. */
  isOptional: boolean
  /** Lets the sender go on, with 'none' after the timeout or a failure of an optional command. */
  resolve: (result: Result) => void
  /** Stops the sender, because the whole operation ends or begins again. */
  reject: (reason: CommandCancelled) => void
}

/** To be called when the operation ends, so that the code that waits for the meter doesn't go on. */
export const cancelCommand = ({ pendingCommand }: MeterOperation) =>
  pendingCommand?.reject(new CommandCancelled())

/** An optional command resolves to 'none' if the meter hasn't responded after `timeoutMs`. */
const sendCommand = async (
  operation: MeterOperation,
  name: CommandName,
  { isOptional = false, timeoutMs }: { isOptional?: boolean; timeoutMs?: number } = {},
) => {
  if (operation.isEnding) throw new CommandCancelled()
  // An earlier command may still be pending if the connection was lost, so that the whole operation has begun again.
  cancelCommand(operation)

  const command: Command = COMMANDS[name]
  const response = new Promise<Result>((resolve, reject) => {
    operation.pendingCommand = { command, isOptional, resolve, reject }
    command.send()
    if (timeoutMs) setTimeout(() => resolve('none'), timeoutMs)
  })
  const { pendingCommand } = operation
  try {
    return await response
  } finally {
    if (operation.pendingCommand === pendingCommand) operation.pendingCommand = undefined
  }
}

/**
 * Sends a command to the meter, and resolves to its response. If the meter fails or the person leaves the screen, the operation
 * ends, and the promise rejects.
 */
export const askMeter = (operation: MeterOperation, name: CommandName) =>
  sendCommand(operation, name) as Promise<MeterEventPayload>

/**
 * Like `askMeter`, but for a command without which the operation can go on. Resolves to 'none' if it fails, or if the meter
 * doesn't respond in time. Without `timeoutMs`, the caller has to call `skipOptionalCommand` then. Only rejects if the operation ends,
 * mostly because the person has left the screen.
 */
export const askMeterIfPossible = async (
  operation: MeterOperation,
  name: CommandName,
  timeoutMs?: number,
): Promise<Result> => {
  try {
    return await sendCommand(operation, name, { isOptional: true, timeoutMs })
  } catch (error) {
    if (error instanceof CommandCancelled) throw error
    captureException(error)
    return 'none'
  }
}

/**
 * Runs code that uses `askMeter`. If the operation ends meanwhile, the rest of that code is skipped. That is no error of its own:
 * the person has left the screen, or `disconnectAfterError` has already shown them what is wrong.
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

/** Whether the meter still has to respond to a command without which the operation can go on. */
export const isOptionalCommandPending = ({ pendingCommand }: MeterOperation) => !!pendingCommand?.isOptional

/** Lets the operation go on without the response to an optional command. Does nothing if none is pending. */
export const skipOptionalCommand = ({ pendingCommand }: MeterOperation) => {
  if (pendingCommand?.isOptional) pendingCommand.resolve('none')
}
