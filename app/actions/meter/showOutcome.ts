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
import { isWindowOpen, whenNoWindowIsOpen } from '../../navigation/openWindows'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { zeltoMeterError, zeltoMeterSyncFailure } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { selectUserId } from '../../store/slices/user'
import { selectHasSyncFailed, selectIsZeltoMeterDeleting } from '../../store/slices/zeltoMeter'
import { isGlucoseLowNow } from './meterReadings'
import { type Accepted, type Failure } from './sendEntry'
import { keepAccepted, showAccepted } from './showAccepted'
import { hasUnsent } from './unsentRecords'

interface Outcome {
  /** What the back end has accepted, also of earlier reads. */
  accepted: Accepted[]
  /** What was read from the meter a moment ago, if that is why something was sent. */
  justRead?: RawMeterRecord[]
  /** Why the back end doesn't have `justRead`. */
  failure?: Failure
  /** The person has asked for the sync. */
  isManual: boolean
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
    // The alert says why. The page of the sync would say that there is no meter.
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
 * | those just read were refused                | an alert, by `sendEntry`        |
 * | those just read have to wait                | the page that says so           |
 * | either of these two, and glucose is low now | also the app's own guidance     |
 * | those of an earlier read still wait         | nothing: the person knows       |
 *
 * Who has asked for the sync and waits for it sees this at once. For others it waits until no window is open, but guidance on
 * glucose that is low now doesn't wait.
 */
export const showOutcome =
  (owner: string, { accepted, justRead, failure, isManual }: Outcome): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    // Another sync may have left some meanwhile.
    const isAllSent = accepted.length > 0 && !(await hasUnsent(owner))
    if (String(selectUserId(getState())) !== owner) {
      keepAccepted(owner, accepted)
      return
    }
    // Nothing waits any more, so the page that says so must not open.
    if (isAllSent && selectHasSyncFailed(getState())) dispatch(zeltoMeterError(''))

    // Whoever has opened another window than that of the sync, such as the form for a reading, doesn't wait any more.
    const isAwaited = isManual && !isWindowOpen({ besides: ZELTO_METER_CONNECTING_MODAL_ID })
    const isLowNow = !!justRead && isGlucoseLowNow(justRead)
    if (!failure) {
      dispatch(showAccepted(accepted, { isAwaited, isLowNow }))
      return
    }

    // These are of earlier reads, so nobody waits for them.
    dispatch(showAccepted(accepted, { isAwaited: false, isLowNow: false }))
    // The page of a reset would take this failure for its own.
    if (!selectIsZeltoMeterDeleting(getState())) dispatch(showFailure(failure, isAwaited))
    // Comes last, so it lies above the page that says that readings wait.
    if (isLowNow) navigateToBiomarkerResponseModal(glucoseGuidance('low'))
  }
