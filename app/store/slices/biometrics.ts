import { createSelector } from 'reselect'
import { mapByBiomarker } from '../../readings/biomarkers'
import { type QueuedReading } from '../../readings/QueuedReading'
import { authRequest, authSuccess } from '../creators/auth'
import {
  dequeueBiometricReading,
  dismissBiometricMessages,
  queueBiometricReading,
  submitBiometricFailure,
  submitBiometricRequest,
  submitBiometricSuccess,
  updateQueuedBiometricReading,
} from '../creators/biometrics'
import { receiveLatestWeight } from '../creators/user'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'

export interface BiometricsSliceState {
  isFetching: boolean
  messages: Record<string, string>
  /** In the order in which they were entered. */
  queuedReadings: QueuedReading[]
  error: null
  /** In pounds. */
  currentWeight?: number | null
}

export const initialBiometricsState: BiometricsSliceState = {
  isFetching: false,
  messages: {},
  queuedReadings: [],
  error: null,
}

export const biometrics = slice(initialBiometricsState, on => {
  on(submitBiometricRequest, () => ({ isFetching: true }))
  on([submitBiometricSuccess, submitBiometricFailure], () => ({ isFetching: false }))
  on(queueBiometricReading, ({ reading }, { queuedReadings }) => ({
    queuedReadings: queuedReadings.some(({ id }) => id === reading.id)
      ? queuedReadings
      : [...queuedReadings, reading],
  }))
  on(dequeueBiometricReading, ({ reading }, { queuedReadings }) => ({
    queuedReadings: queuedReadings.filter(({ id }) => id !== reading.id),
  }))
  on(updateQueuedBiometricReading, ({ reading }, { queuedReadings }) => ({
    // What was noted of it since the caller has read it stays.
    queuedReadings: queuedReadings.map(each => (each.id === reading.id ? { ...each, ...reading } : each)),
  }))
  // A dialog that outlives its session may still queue a reading, which must not be sent for the next person.
  on([authRequest, authSuccess], () => ({ queuedReadings: [] }))
  on(dismissBiometricMessages, () => ({ messages: {} }))
  on(receiveLatestWeight, ({ weight }) => ({ currentWeight: weight }))
})

export const selectQueuedBiomarkerReadings = ({ biometrics }: RootState) => biometrics.queuedReadings

const selectWithStatus = (status: QueuedReading['status']) =>
  createSelector(selectQueuedBiomarkerReadings, readings =>
    readings.filter(reading => reading.status === status),
  )

export const queuedReadingsSelector = selectWithStatus('QUEUED')
export const sendingReadingsSelector = selectWithStatus('SENDING')
export const queuedErrorReadingsSelector = selectWithStatus('ERROR')

/** For each type of biomarker action, whether such a reading is being sent. */
export const sendingBiomarkersSelector = createSelector(sendingReadingsSelector, readings =>
  mapByBiomarker(type => readings.some(reading => reading.type === type)),
)
/** For each type of biomarker action, the readings that could not be sent. */
export const errorBiomarkersSelector = createSelector(queuedErrorReadingsSelector, readings =>
  mapByBiomarker(type => readings.filter(reading => reading.type === type)),
)
