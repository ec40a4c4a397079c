import { isSimulated, type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import {
  type MeterReadingPayload,
  type MeterReadingsAnswer,
  type MeterReadingsRequest,
} from '@zelto/wire/meter'
import { logEventZeltoMeterError } from '../../analytics/meterEvents'
import { errorStatus, errorText, reportProgramError } from '../../api/apiError'
import { METER_READINGS_API_ENDPOINT } from '../../api/endpoints'
import { patientApi } from '../../api/patientApi'
import { glucoseGuidance, navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import {
  dismissZeltoMeterConnectingModal,
  navigateToZeltoMeterSyncOfflineModal,
} from '../../navigation/modals'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { isWindowOpen, whenNoWindowIsOpen } from '../../navigation/screenTracking'
import { LOCAL_WEBSITE_URL, PATIENT_WEBSITE_URL } from '../../settings'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertError } from '../../store/creators/alerts'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { zeltoMeterError, zeltoMeterSyncFailure } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { selectUserId } from '../../store/slices/user'
import { selectDateSynced, selectHasSyncFailed } from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../patientActionsApi'
import { sessionCheck } from '../sessionCheck'
import { loginErrorHandler } from '../statusHandlers'
import { hasUnsent, putBack, removeSent, takeUnsent, type UnsentRecords } from './meterLog'
import { isGlucoseLowNow, parseBiomarkersApiResponse, parseRawRecords } from './meterReadings'
import { zeltoMeterSynced } from './storedMeter'
import { showSyncResult } from './syncResult'

/** What the back end has accepted. */
interface Sent {
  readings: MeterReadingPayload[]
  answer?: MeterReadingsAnswer
}

/** Records that were refused are at fault themselves, and are never sent again. */
type Failure = 'refused' | 'unavailable' | 'offline'

const REFUSALS = [400, 409, 422]

const failureOf = (status: number | undefined): Failure => {
  if (!status) return 'offline'
  return REFUSALS.includes(status) ? 'refused' : 'unavailable'
}

/** Made-up readings never get into a real record, and those of the simulated meter stay on this machine. */
const mayReceive = (websiteURL: string, { isMadeUp }: UnsentRecords) =>
  isSimulated ? websiteURL === LOCAL_WEBSITE_URL : !isMadeUp || websiteURL !== PATIENT_WEBSITE_URL

const send =
  (owner: string, entry: UnsentRecords): AsyncAction<Promise<Sent | Failure>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const api = patientApi(getState())
    try {
      const readings = mayReceive(api.websiteURL, entry) ? parseRawRecords(entry.records) : []
      const answer: MeterReadingsAnswer | undefined = readings.length
        ? await api.post(METER_READINGS_API_ENDPOINT, {
            input_source: 'Zelto Meter',
            readings,
          } satisfies MeterReadingsRequest)
        : undefined
      await removeSent(owner, entry)
      return { readings, answer }
    } catch (thrown) {
      reportProgramError(thrown)
      const status = errorStatus(thrown)
      const failure = failureOf(status)
      if (failure === 'refused') {
        await removeSent(owner, entry)
        const text = errorText(thrown, intlFormatMessage(messages.readingSubmitError))
        if (isSameSession()) dispatch(alertError(text))
      } else if (isSameSession()) await dispatch(loginErrorHandler(status))
      return failure
    }
  }

/**
 * Shows what the back end has made of the records. It has them now, so an error in here is only reported. `synced` are
 * those that the sync has brought, unless they have failed.
 */
const complete =
  (sent: Sent[], isAwaited: boolean, synced?: RawMeterRecord[]): AsyncAction =>
  (dispatch, getState) => {
    try {
      const records = sent.flatMap(({ answer }) => parseBiomarkersApiResponse(answer))
      const guidance = sent.flatMap(({ answer }) => answer?.safety_guidance ?? [])
      // Without a date the paired meter was never read, and what was sent is from an earlier one.
      if (selectDateSynced(getState())) void dispatch(zeltoMeterSynced())
      dispatch(bumpMeterBiomarkersTemporarily(sent.flatMap(({ readings }) => readings)))
      if (records.length) {
        dispatch(invalidateAllHistory())
        // Tiles for glucose at a certain time are only counted by the back end.
        void dispatch(fetchBiomarkerActions())
      }
      const isUrgent = guidance.length > 0 && !!synced && isGlucoseLowNow(synced)
      // Whoever waits also hears that there is nothing new.
      if (records.length || guidance.length || (isAwaited && synced))
        dispatch(showSyncResult({ records, guidance }, isAwaited || isUrgent))
    } catch (error) {
      captureException(error)
    }
  }

/** Nothing to say any more if another sync has begun since. */
const openOfflineModal = () => {
  if (selectHasSyncFailed(currentStore().getState())) void navigateToZeltoMeterSyncOfflineModal()
}

const fail =
  (failure: Failure, isAwaited: boolean): AsyncAction =>
  dispatch => {
    const isRefused = failure === 'refused'
    logEventZeltoMeterError(isRefused ? 'Sync Success Generic Error' : 'Sync Success Offline Error')
    captureException(
      new Error(isRefused ? 'Zelto Meter Sync Success Error' : 'Zelto Meter synced while offline'),
    )
    // An alert with exactly the English text isn't shown, so a blank is added.
    if (failure === 'offline') dispatch(alertError(`${intlFormatMessage(messages.noInternet)} `))
    dispatch(zeltoMeterSyncFailure())
    // The alert says why. The modal would say that there is no meter.
    if (isRefused) void dismissZeltoMeterConnectingModal()
    else if (isAwaited) openOfflineModal()
    else whenNoWindowIsOpen(openOfflineModal)
  }

/** Counts the answers to records. A new one tells `ZeltoMeterAutoSync` that it needn't wait any longer. */
export const meterAnswers = { count: 0 }

/**
 * Sends what a sync has brought, and then what earlier ones have left. What fails stays for a later try, and ends this one
 * if there is no line, or if it is the new sync. If somebody else has logged in, nothing is sent. Only a failure of the new
 * records is shown. `isManual` says that the patient has asked for the sync. Gives false if an answer is missing.
 */
export const sendMeterRecords =
  (owner: string, synced?: UnsentRecords, isManual = false): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isOwnerLoggedIn = () => String(selectUserId(getState())) === owner
    const entries = [...(synced ? [synced] : []), ...(await takeUnsent(owner))]
    const sent: Sent[] = []
    let failure: Failure | undefined
    let isAnswered = true
    for (const entry of entries) {
      if (!isOwnerLoggedIn()) break
      const result = await dispatch(send(owner, entry))
      if (typeof result === 'object') sent.push(result)
      else if (entry === synced) failure = result
      isAnswered = result !== 'offline'
      if (isAnswered) meterAnswers.count++
      if (!isAnswered || failure === 'unavailable') break
    }
    putBack(entries)
    // Another sync may have left some meanwhile.
    const isAllSent = sent.length > 0 && !(await hasUnsent(owner))
    if (!isOwnerLoggedIn()) return isAnswered
    // Whoever has closed its modal may be typing a reading by now.
    const isAwaited = isManual && !isWindowOpen(ZELTO_METER_CONNECTING_MODAL_ID)
    // Nothing waits any more, and the page that says so must not open beside the result.
    if (isAllSent && selectHasSyncFailed(getState())) dispatch(zeltoMeterError(''))
    if (sent.length) dispatch(complete(sent, isAwaited, failure ? undefined : synced?.records))
    if (failure) dispatch(fail(failure, isAwaited))
    // Above the page that says that they weren't sent, or nobody would hear of the value.
    if (failure && synced && isGlucoseLowNow(synced.records))
      navigateToBiomarkerResponseModal(glucoseGuidance('low'))
    return isAnswered
  }
