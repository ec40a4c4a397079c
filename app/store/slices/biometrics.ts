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

/** The typed readings that still have to reach the back end. */
export interface BiometricsSliceState {
  /** In the order in which they were entered. */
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
    // A field that was added to the reading since the caller has read it stays, such as `hasGuidance`.
    queuedReadings: queuedReadings.map(each => (each.id === reading.id ? { ...each, ...reading } : each)),
  }))
  // A dialog that outlives its session may still queue a reading, which must not be sent for the next person.
  mergeOn([authRequest, authSuccess], () => ({ queuedReadings: [] }))
})

export const selectQueuedBiomarkerReadings = ({ biometrics }: RootState) => biometrics.queuedReadings

const selectWithStatus = (status: QueuedReading['status']) =>
  createSelector(selectQueuedBiomarkerReadings, readings =>
    readings.filter(reading => reading.status === status),
  )

export const queuedReadingsSelector = selectWithStatus('QUEUED')
export const sendingReadingsSelector = selectWithStatus('SENDING')

/** For each kind, the readings that wait for the internet or for the patient. */
export const errorBiomarkersSelector = createSelector(selectWithStatus('WAITING'), readings =>
  mapByBiomarker(type => readings.filter(reading => reading.type === type)),
)
