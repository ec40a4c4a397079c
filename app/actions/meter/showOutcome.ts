import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { logEventZeltoMeterError } from '../../analytics/meterEvents'
import { glucoseGuidance, navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import {
  dismissZeltoMeterConnectingModal,
  navigateToZeltoMeterSyncOfflineModal,
} from '../../navigation/modals'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { isWindowOpen, whenNoWindowIsOpen } from '../../navigation/screenTracking'
import { type AsyncAction } from '../../store/actions'
import { invalidateAllHistory } from '../../store/creators/activity'
import { alertError } from '../../store/creators/alerts'
import { bumpMeterBiomarkersTemporarily } from '../../store/creators/biomarkerActions'
import { zeltoMeterError, zeltoMeterSyncFailure } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { selectUserId } from '../../store/slices/user'
import {
  selectDateSynced,
  selectHasSyncFailed,
  selectIsZeltoMeterDeleting,
} from '../../store/slices/zeltoMeter'
import { fetchBiomarkerActions } from '../patientActionsApi'
import { isGlucoseLowNow, parseBiomarkersApiResponse } from './meterReadings'
import { type Accepted, type Failure } from './sendEntry'
import { zeltoMeterSynced } from './storedMeter'
import { showSyncResult } from './syncResult'
import { hasUnsent } from './unsentRecords'

interface Outcome {
  /** What the back end has accepted, also of earlier syncs. */
  accepted: Accepted[]
  /** What was just read from the meter, by a sync or before a reset. */
  synced?: RawMeterRecord[]
  /** Why the back end doesn't have those. */
  failure?: Failure
  /** The person has asked for the sync. */
  isManual: boolean
}

/** Shows what the back end has made of the records. It has them now, so an error in here is only reported. */
const showAccepted =
  ({ accepted, synced, failure }: Outcome, isAwaited: boolean): AsyncAction =>
  (dispatch, getState) => {
    try {
      const records = accepted.flatMap(({ answer }) => parseBiomarkersApiResponse(answer))
      const guidance = accepted.flatMap(({ answer }) => answer?.safety_guidance ?? [])
      // Without a date the paired meter was never read, and what was sent is from an earlier one.
      if (selectDateSynced(getState())) void dispatch(zeltoMeterSynced())
      dispatch(bumpMeterBiomarkersTemporarily(accepted.flatMap(({ readings }) => readings)))
      if (records.length) {
        dispatch(invalidateAllHistory())
        // Tiles for glucose at a certain time are only counted by the back end.
        void dispatch(fetchBiomarkerActions())
      }

      const isSyncAccepted = !!synced && !failure
      const isUrgent = isSyncAccepted && guidance.length > 0 && isGlucoseLowNow(synced)
      // Whoever waits also hears that there is nothing new.
      if (records.length || guidance.length || (isAwaited && isSyncAccepted))
        dispatch(showSyncResult({ records, guidance }, isAwaited || isUrgent))
    } catch (error) {
      captureException(error)
    }
  }

/** Opens the page that says that readings wait, unless another sync has begun since. */
const openOfflineModal = () => {
  if (selectHasSyncFailed(currentStore().getState())) void navigateToZeltoMeterSyncOfflineModal()
}

const showFailure =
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

/**
 * Shows how it went to send the meter's records:
 *
 * | outcome                                     | shown                           |
 * | ------------------------------------------- | ------------------------------- |
 * | some were accepted                          | the readings and their guidance |
 * | those of a sync were refused                | an alert, by `sendEntry`        |
 * | those of a sync have to wait                | the page that says so           |
 * | either of these two, and glucose is low now | also the app's own guidance     |
 * | those of an earlier sync still wait         | nothing: the person knows       |
 *
 * A person who has asked for the sync and waits for it sees it at once. Otherwise it waits until no window is open, but for
 * guidance on glucose that is low now. A failure during a reset shows nothing but that guidance.
 */
export const showOutcome =
  (owner: string, outcome: Outcome): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { accepted, synced, failure, isManual } = outcome
    // Another sync may have left some meanwhile.
    const isAllSent = accepted.length > 0 && !(await hasUnsent(owner))
    if (String(selectUserId(getState())) !== owner) return
    // Nothing waits any more, and the page that says so must not open beside the result.
    if (isAllSent && selectHasSyncFailed(getState())) dispatch(zeltoMeterError(''))

    // Whoever has opened another window than that of the sync, such as the form for a reading, doesn't wait any more.
    const isOtherWindowOpen = isWindowOpen({ besides: ZELTO_METER_CONNECTING_MODAL_ID })
    const isAwaited = isManual && !isOtherWindowOpen
    if (accepted.length) dispatch(showAccepted(outcome, isAwaited))
    if (!failure) return

    // The page of a reset would take this failure for its own.
    if (!selectIsZeltoMeterDeleting(getState())) dispatch(showFailure(failure, isAwaited))
    // Above the page that says that they weren't sent, or nobody would hear of the value.
    if (synced && isGlucoseLowNow(synced)) navigateToBiomarkerResponseModal(glucoseGuidance('low'))
  }
