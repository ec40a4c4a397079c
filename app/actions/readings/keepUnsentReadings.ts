import { type QueuedReading } from '../../readings/QueuedReading'
import { encryptedFlags } from '../../storage/encryptedItems'
import { keepUnsent } from '../../storage/keepUnsent'
import { type AsyncAction } from '../../store/actions'
import { queueBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { guideLowGlucose } from './guideLowGlucose'

/** One that was sent before may have arrived. So it comes back as failed, and the patient decides. */
const restore =
  (readings: QueuedReading[]): AsyncAction =>
  dispatch => {
    for (const reading of readings) {
      const hasPreviouslyFailed =
        reading.hasPreviouslyFailed || (reading.status === 'SENDING' && !reading.isTry)
      dispatch(
        queueBiometricReading({
          ...reading,
          status: hasPreviouslyFailed ? 'ERROR' : 'QUEUED',
          hasPreviouslyFailed,
        }),
      )
      dispatch(guideLowGlucose(reading))
    }
  }

export const keepUnsentReadings = keepUnsent({
  flag: encryptedFlags.unsentReadings,
  selectItems: selectQueuedBiomarkerReadings,
  restore,
})
