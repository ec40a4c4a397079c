import { createSelector } from 'reselect'
import { mapByBiomarker } from '../../readings/biomarkers'
import { type QueuedReading } from '../../readings/QueuedReading'
import { createReducer } from '../createReducer'
import { authRequest, authSuccess } from '../creators/auth'
import {
  dequeueBiometricReading,
  queueBiometricReading,
  updateQueuedBiometricReading,
} from '../creators/biometrics'
import { type RootState } from '../rootReducer'

/**
 * The readings that the patient has typed in and that still have to be sent. `keepUnsentReadings` has an encrypted copy of
 * them, which fills the queue again when the same patient comes back after a logout or a restart.
 */
export interface BiometricsSliceState {
  /** In the order in which the readings were entered. */
  queuedReadings: QueuedReading[]
}

export const initialBiometricsState: BiometricsSliceState = { queuedReadings: [] }

export const biometrics = createReducer(initialBiometricsState, mergeOn => {
  mergeOn(queueBiometricReading, ({ reading }, { queuedReadings }) => ({
    queuedReadings: queuedReadings.some(({ id }) => id === reading.id)
      ? queuedReadings
      : [...queuedReadings, reading],
  }))
  mergeOn(dequeueBiometricReading, ({ reading }, { queuedReadings }) => ({
    queuedReadings: queuedReadings.filter(({ id }) => id !== reading.id),
  }))
  mergeOn(updateQueuedBiometricReading, ({ reading }, { queuedReadings }) => ({
    // Merged, because the caller's reading may be older than the queued one, and lack a field such as `hasGuidance`.
    queuedReadings: queuedReadings.map(each => (each.id === reading.id ? { ...each, ...reading } : each)),
  }))
  // A dialog that stays open after the logout can still queue a reading, which must not be sent for the next person. If the
  // same person logs in again, the encrypted copy has it.
  mergeOn([authRequest, authSuccess], () => ({ queuedReadings: [] }))
})

/** All readings that still have to be sent, whatever their status. The selectors below each return those with one status. */
export const selectQueuedBiomarkerReadings = ({ biometrics }: RootState) => biometrics.queuedReadings

const selectWithStatus = (status: QueuedReading['status']) =>
  createSelector(selectQueuedBiomarkerReadings, readings =>
    readings.filter(reading => reading.status === status),
  )

/** Only the readings that can be sent now. */
export const queuedReadingsSelector = selectWithStatus('QUEUED')
/** Only the readings whose requests are running. */
export const sendingReadingsSelector = selectWithStatus('SENDING')

/** Only the readings that couldn't be sent, and wait for the internet or for the patient, by their kind. */
export const errorBiomarkersSelector = createSelector(selectWithStatus('WAITING'), readings =>
  mapByBiomarker(type => readings.filter(reading => reading.type === type)),
)
