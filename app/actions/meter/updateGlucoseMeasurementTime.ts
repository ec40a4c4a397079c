import { captureException } from '@zelto/platform/crashReporter'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { GLUCOSE_API_ENDPOINT } from '../../api/endpoints'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'

/** Corrects when glucose was measured. Rejects if the back end doesn't accept it. */
export const updateGlucoseMeasurementTime =
  (update: MeasurementTimeRequest): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    try {
      await patientApi(getState()).put(GLUCOSE_API_ENDPOINT, update)
    } catch (thrown) {
      captureException(thrown)
      throw new Error(`Error on put request to ${GLUCOSE_API_ENDPOINT}`)
    }
  }
