import { type QueuedReading } from '../../readings/QueuedReading'
import { createUnsentBackup } from '../../storage/createUnsentBackup'
import { encryptedFlags } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { queueReading } from './queueReading'
import { afterRestore } from './queueRules'

/** Queues readings of an earlier session again. Guidance about them opens only if that session ended before it could. */
const restore =
  (readings: QueuedReading[]): AsyncAction =>
  dispatch => {
    for (const reading of readings) dispatch(queueReading(afterRestore(reading)))
  }

/**
 * Keeps an encrypted copy of the readings that still have to be sent. After a logout or a restart of the app, it queues them
 * again when the same person's Today opens (`createUnsentBackup`).
 */
export const keepUnsentReadings = createUnsentBackup({
  flag: encryptedFlags.unsentReadings,
  selectItems: selectQueuedBiomarkerReadings,
  restore,
})
