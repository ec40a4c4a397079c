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
  if (occasion === 'laterSync') {
    // Without `newest`, nothing tells old records from new ones. So the meter isn't asked for all, or old ones would be sent again.
    return log.newest && log.isIncomplete ? 'all' : 'new'
  }
  // After the pairing of an empty meter, `newest` is 'none', and all records of the first sync are new.
  const isBaselineKnown = log.meter === meter && !!log.newest
  if (!isBaselineKnown) return 'baseline'
  return occasion === 'pairing' || log.isIncomplete ? 'all' : 'new'
}

/**
 * Decides how to read the meter. Has to be called before the meter is asked for records: until `storeNewRecords` has stored them,
 * the log is marked as incomplete. So after an interrupted read, the next one usually asks for all records.
 */
export const beginRead = (owner: string, meter: string, occasion: Occasion) =>
  updateLog(owner, (log): [MeterLog, ReadMode] => {
    const mode = chooseMode(log, meter, occasion)
    const newest = mode === 'baseline' ? undefined : log.newest
    return [{ ...log, meter, newest, isIncomplete: true }, mode]
  })
