import { type CommandName } from './meterCommands'
import { type MeterLog, updateLog } from './meterLog'

/**
 * How the meter is read:
 *
 * | mode       | when                                                   | the meter returns | the phone stores    |
 * | ---------- | ------------------------------------------------------ | ----------------- | ------------------- |
 * | `baseline` | the log doesn't say which records are this person's    | all records       | only the newest one |
 * | `all`      | an earlier read may have missed some, and at a pairing | all records       | those that are new  |
 * | `new`      | otherwise                                              | its new records   | those that are new  |
 */
export type ReadMode = 'baseline' | 'all' | 'new'

/** The command to send to the meter (`askMeter`). */
export const READ_COMMANDS: Record<ReadMode, CommandName> = {
  baseline: 'allRecords',
  all: 'allRecords',
  new: 'newRecords',
}

/** `firstSync` is the first one since the meter was paired. A read before a reset also counts as a sync. */
type Occasion = 'pairing' | 'firstSync' | 'laterSync'

const chooseMode = (log: MeterLog, meter: string, occasion: Occasion): ReadMode => {
  // A later sync always has the log of this meter, even if an earlier version of the app hasn't stored the meter's identifier.
  const isOtherLog = occasion !== 'laterSync' && log.meter !== meter
  if (isOtherLog) return 'baseline'
  // Some logs of earlier versions have no `newest` either. Later syncs then rely on what the meter itself calls new.
  if (!log.newest) return occasion === 'laterSync' ? 'new' : 'baseline'
  return occasion === 'pairing' || log.isIncomplete ? 'all' : 'new'
}

/**
 * Decides how to read the meter. Has to be called before the meter is asked for records: until `storeNewRecords` has stored them,
 * the log says that some may be missing, so that the next read asks for all.
 */
export const beginRead = (owner: string, meter: string, occasion: Occasion) =>
  updateLog(owner, (log): [MeterLog, ReadMode] => {
    const mode = chooseMode(log, meter, occasion)
    const newest = mode === 'baseline' ? undefined : log.newest
    return [{ ...log, meter, newest, isIncomplete: true }, mode]
  })
