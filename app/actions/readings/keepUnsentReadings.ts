import { type QueuedReading } from '../../readings/QueuedReading'
import { createUnsentBackup } from '../../storage/createUnsentBackup'
import { encryptedFlags } from '../../storage/encryptedItems'
import { type AsyncAction } from '../../store/actions'
import { queueBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { guideGlucose } from './guideGlucose'
import { whenRestored } from './queueRules'

/** Guidance for a dangerous value may not have opened before the session or the app ended, so it is due again. */
const restore =
  (readings: QueuedReading[]): AsyncAction =>
  dispatch => {
    for (const reading of readings) {
      dispatch(queueBiometricReading(whenRestored(reading)))
      dispatch(guideGlucose(reading))
    }
  }

/** Backs up the readings that still have to be sent, until the same person comes back (`createUnsentBackup`). */
export const keepUnsentReadings = createUnsentBackup({
  flag: encryptedFlags.unsentReadings,
  selectItems: selectQueuedBiomarkerReadings,
  restore,
})
