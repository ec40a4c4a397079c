import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type MeasurementTimeRequest } from '@zelto/wire/meter'
import { ClickableElement } from '../../analytics/elements'
import { getCommonProperties, logClickEvent } from '../../analytics/events'
import { errorStatus } from '../../api/apiError'
import { GLUCOSE_API_ENDPOINT } from '../../api/endpoints'
import { patientApi } from '../../api/patientApi'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertErrorOrOfflineMessage } from '../alerts'
import { fetchBiomarkerActions } from '../fetchBiomarkerActions'
import { sessionCheck } from '../sessionCheck'
import { loginErrorHandler } from '../statusHandlers'

/**
 * The corrections of each reading, by its id. They are sent one after the other, so that the last one counts. Those of
 * different readings don't wait for each other.
 */
const queues: Record<number, ReturnType<typeof createQueue>> = {}

/**
 * Saves the measurement time, such as "before a meal", that the person has selected for a glucose reading. `screenId` is the
 * screen on which they did so, for the analytics service.
 *
 * If that fails, an alert says so, and the promise rejects. The list of readings then shows the earlier time again. If the person
 * logs out before the request is sent, it is dropped.
 */
export const updateGlucoseMeasurementTime =
  (update: MeasurementTimeRequest, screenId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    logClickEvent(ClickableElement.ZeltoMeterGlucoseEditButton, {
      ...getCommonProperties(screenId),
      glucoseMeasurementTime: update.measurement_time,
    })
    const isSameSession = sessionCheck(getState)
    const inTurn = (queues[update.reading_id] ??= createQueue())
    try {
      await inTurn(async () => {
        if (isSameSession()) await patientApi(getState()).put(GLUCOSE_API_ENDPOINT, update)
      })
    } catch (thrown) {
      captureException(thrown)
      if (isSameSession()) {
        await dispatch(alertErrorOrOfflineMessage(intlFormatMessage(messages.measurementTimeNotSaved)))
        await dispatch(loginErrorHandler(errorStatus(thrown)))
      }
      throw new Error(`Error on put request to ${GLUCOSE_API_ENDPOINT}`)
    }
    if (!isSameSession()) return
    dispatch(invalidateAllHistory())
    void dispatch(fetchBiomarkerActions())
  }
