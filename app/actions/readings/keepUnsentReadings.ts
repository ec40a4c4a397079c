import { type QueuedReading } from '../../readings/QueuedReading'
import { encryptedFlags } from '../../storage/encryptedItems'
import { keepUnsent } from '../../storage/keepUnsent'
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

/** Keeps the readings of the queue for their person, beyond the session and the app (`keepUnsent`). */
export const keepUnsentReadings = keepUnsent({
  flag: encryptedFlags.unsentReadings,
  selectItems: selectQueuedBiomarkerReadings,
  restore,
})
