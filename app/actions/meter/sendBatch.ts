import { isSimulated } from '@zelto/platform/bloodMeter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import {
  type MeterReadingPayload,
  type MeterReadingsAnswer,
  type MeterReadingsRequest,
} from '@zelto/wire/meter'
import { errorStatus, errorText, reportProgramError } from '../../api/apiError'
import { METER_READINGS_API_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { patientApi } from '../../api/patientApi'
import { LOCAL_WEBSITE_URL, PATIENT_WEBSITE_URL } from '../../settings'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { sessionCheck } from '../sessionCheck'
import { loginErrorHandler } from '../statusHandlers'
import { type UnsentBatch } from './meterLog'
import { parseRawRecords } from './meterReadings'
import { removeBatch } from './unsentBatches'

/** A batch that the back end has accepted. */
export interface AcceptedBatch {
  outcome: 'accepted'
  readings: MeterReadingPayload[]
  /** Undefined if nothing had to be sent, or if the response was empty. */
  response?: MeterReadingsAnswer
}

/**
 * Why a batch wasn't accepted:
 *
 * | failure       | cause                                                                  | the batch           |
 * | ------------- | ---------------------------------------------------------------------- | ------------------- |
 * | `refused`     | the back end has found a mistake in the readings                       | is deleted          |
 * | `unavailable` | any other error status, as during an outage or after the session's end | is sent again later |
 * | `offline`     | there was no response, or the app itself has failed                    | is sent again later |
 *
 * If the app itself has failed, for example at converting the records, an update of the app may mend that.
 */
export type SendFailure = 'refused' | 'unavailable' | 'offline'

export type SendResult = AcceptedBatch | { outcome: SendFailure }

const REFUSAL_STATUSES = [400, 409, 422]

const failureFor = (status: number | undefined): SendFailure => {
  if (!status) return 'offline'
  return REFUSAL_STATUSES.includes(status) ? 'refused' : 'unavailable'
}

/**
 * Whether the readings may be sent to this back end. Those of the simulated meter may only get to the local one. Those that a
 * developer has made up on a phone may get to any but the real one.
 */
const isAllowed = (websiteURL: string, { isMadeUp }: UnsentBatch) => {
  if (isSimulated) return websiteURL === LOCAL_WEBSITE_URL
  return !isMadeUp || websiteURL !== PATIENT_WEBSITE_URL
}

const postReadings = async (api: PAClient, readings: MeterReadingPayload[]) => {
  const request: MeterReadingsRequest = { input_source: 'Zelto Meter', readings }
  return (await api.post(METER_READINGS_API_ENDPOINT, request)) as MeterReadingsAnswer | undefined
}

/**
 * Sends a batch to the back end. Readings that aren't allowed there (`isAllowed`) are dropped, and count as accepted, so that
 * the app goes on as usual. Shows an alert if the readings are refused. Never rejects.
 */
export const sendBatch =
  (owner: string, batch: UnsentBatch): AsyncAction<Promise<SendResult>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const api = patientApi(getState())
    try {
      const readings = isAllowed(api.websiteURL, batch) ? parseRawRecords(batch.records) : []
      const response = readings.length ? await postReadings(api, readings) : undefined
      await removeBatch(owner, batch)
      return { outcome: 'accepted', readings, response }
    } catch (thrown) {
      reportProgramError(thrown)
      const status = errorStatus(thrown)
      const failure = failureFor(status)
      if (failure === 'refused') await removeBatch(owner, batch)
      if (!isSameSession()) return { outcome: failure }

      if (failure === 'refused')
        dispatch(alertError(errorText(thrown, intlFormatMessage(messages.readingSubmitError))))
      else await dispatch(loginErrorHandler(status))
      return { outcome: failure }
    }
  }
