import { type PendingCommand } from './askMeter'

/**
 * Something that the app does with the blood meter, such as a sync. An operation begins with the search for the meter, and ends
 * when the meter is disconnected. Only one runs at a time.
 */
export interface MeterOperation {
  /**
   * Whether the meter was told to disconnect. Events that it still sends are ignored, because somebody else may have logged in
   * by then.
   */
  isEnding: boolean
  /** The last command to the meter, until it responds. */
  pendingCommand?: PendingCommand
  /** Whether the meter has returned its records. */
  isRead?: boolean
  /** How many reads before a reset have failed in a row, because the connection was lost. */
  lostReads?: number
}

let running: MeterOperation | undefined
/** Start the operations that wait for the running one to end, the oldest first. */
const waiting: ((operation: MeterOperation) => void)[] = []

const start = () => {
  running = { isEnding: false }
  return running
}

export const runningOperation = () => running

/** Waits until no operation is running, and starts a new one. The caller has to end it with `releaseMeter`. */
export const acquireMeter = () =>
  new Promise<MeterOperation>(resolve => {
    if (running) waiting.push(resolve)
    else resolve(start())
  })

/** Ends an operation, and starts the next one that waits. Returns false if the operation had already ended. */
export const releaseMeter = (operation: MeterOperation) => {
  if (operation !== running) return false
  running = undefined
  const startNext = waiting.shift()
  startNext?.(start())
  return true
}
