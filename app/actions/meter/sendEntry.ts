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
import { patientApi } from '../../api/patientApi'
import { LOCAL_WEBSITE_URL, PATIENT_WEBSITE_URL } from '../../settings'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { sessionCheck } from '../sessionCheck'
import { loginErrorHandler } from '../statusHandlers'
import { type UnsentRecords } from './meterLog'
import { parseRawRecords } from './meterReadings'
import { removeSent } from './unsentRecords'

/** What the back end has accepted, and what it has made of it. */
export interface Accepted {
  readings: MeterReadingPayload[]
  answer?: MeterReadingsAnswer
}

/**
 * Why the back end doesn't have the records:
 *
 * | failure       | cause                                         | the records          |
 * | ------------- | --------------------------------------------- | -------------------- |
 * | `refused`     | it finds fault with them                      | are never sent again |
 * | `unavailable` | it is in trouble, or the person has to log in | wait                 |
 * | `offline`     | no answer has come, or the app has an error   | wait                 |
 */
export type Failure = 'refused' | 'unavailable' | 'offline'

const REFUSALS = [400, 409, 422]

const failureOf = (status: number | undefined): Failure => {
  if (!status) return 'offline'
  return REFUSALS.includes(status) ? 'refused' : 'unavailable'
}

/** Made-up readings never get into a real record, and those of the simulated meter stay on this machine. */
const mayReceive = (websiteURL: string, { isMadeUp }: UnsentRecords) =>
  isSimulated ? websiteURL === LOCAL_WEBSITE_URL : !isMadeUp || websiteURL !== PATIENT_WEBSITE_URL

/** Sends what one read of the meter has brought. What the back end mustn't have counts as accepted. */
export const sendEntry =
  (owner: string, entry: UnsentRecords): AsyncAction<Promise<Accepted | Failure>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const api = patientApi(getState())
    try {
      const readings = mayReceive(api.websiteURL, entry) ? parseRawRecords(entry.records) : []
      const request: MeterReadingsRequest = { input_source: 'Zelto Meter', readings }
      const answer = readings.length
        ? ((await api.post(METER_READINGS_API_ENDPOINT, request)) as MeterReadingsAnswer | undefined)
        : undefined
      await removeSent(owner, entry)
      return { readings, answer }
    } catch (thrown) {
      reportProgramError(thrown)
      const status = errorStatus(thrown)
      const failure = failureOf(status)
      if (failure === 'refused') await removeSent(owner, entry)
      if (!isSameSession()) return failure
      if (failure === 'refused')
        dispatch(alertError(errorText(thrown, intlFormatMessage(messages.readingSubmitError))))
      else await dispatch(loginErrorHandler(status))
      return failure
    }
  }
