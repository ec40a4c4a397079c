import { isSameReading, knownValueOf } from '../../readings/KnownValue'
import { type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { dequeueBiometricReading, queueBiometricReading } from '../../store/creators/biometrics'
import { selectPersonId } from '../../store/slices/user'
import { changeGuidance, noteValues, showGuidance } from './showGuidance'
import { removeValues } from './unreadChanges'

/**
 * Adds a reading to the queue, from which `ProcessBiomarkerQueue` sends it. If its value is dangerous, the patient gets guidance,
 * whether or not the reading arrives.
 */
export const queueReading =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    dispatch(queueBiometricReading(reading))
    const value = knownValueOf(reading)
    if (value) noteValues(selectPersonId(getState()), [value])
  }

/** Deletes a reading that couldn't be sent. Its value then has no effect any more on what the patient has to read about others. */
export const deleteReading =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    dispatch(dequeueBiometricReading(reading))
    const value = knownValueOf(reading)
    if (!value) return
    changeGuidance(
      selectPersonId(getState()),
      removeValues(each => isSameReading(each, value)),
    )
    void showGuidance()
  }
