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
import { type AcceptedBatch, type SendFailure } from './sendBatch'
import { keepAcceptedForOwner, showAcceptedReadings } from './showAcceptedReadings'
import { hasUnsentBatches } from './unsentBatches'

interface SentRecords {
  /** Everything that the back end has accepted, including records of earlier reads. */
  accepted: AcceptedBatch[]
  /** The records that were just read from the meter, and why they weren't accepted. Absent if only earlier records were sent. */
  justRead?: { records: RawMeterRecord[]; failure?: SendFailure }
  /** Whether the person has started the sync, and not the app by itself. */
  isManual: boolean
}

/** In the store, an empty text stands for no error. */
const clearSyncFailure = () => zeltoMeterError('')

/**
 * The banner hides alerts with exactly this text (`OFFLINE_ERROR_MESSAGE`), because the phone shows by itself that it is offline.
 * After a sync the person has to learn why their readings weren't sent, so the blank at the end makes it another text.
 */
const alertOffline = () => alertError(`${intlFormatMessage(messages.noInternet)} `)

/** Says that readings still have to be sent, unless they were sent or another sync has started in the meantime. */
const openOfflineModal = () => {
  if (selectHasSyncFailed(currentStore().getState())) void navigateToZeltoMeterSyncOfflineModal()
}

const reportFailure = (failure: SendFailure) => {
  const isRefused = failure === 'refused'
  logEventZeltoMeterError(isRefused ? 'Sync Success Generic Error' : 'Sync Success Offline Error')
  captureException(
    new Error(isRefused ? 'Zelto Meter Sync Success Error' : 'Zelto Meter synced while offline'),
  )
}

const showFailure =
  (failure: SendFailure, isAwaited: boolean): AsyncAction =>
  dispatch => {
    reportFailure(failure)
    if (failure === 'offline') dispatch(alertOffline())
    dispatch(zeltoMeterSyncFailure())

    // `sendBatch` has already shown why the readings were refused. The open modal would say that no meter was found.
    if (failure === 'refused') void dismissZeltoMeterConnectingModal()
    else if (isAwaited) openOfflineModal()
    else whenNoWindowIsOpen(openOfflineModal)
  }

/**
 * Shows the person who is logged in how their sync went:
 *
 * | result                                     | shown                                                                   |
 * | ------------------------------------------ | ----------------------------------------------------------------------- |
 * | any records were accepted                  | the readings, and the back end's guidance                               |
 * | `justRead` was refused                     | an alert (by `sendBatch`), and the app's own guidance if glucose is low |
 * | `justRead` has to be sent again            | a modal that says so, and the app's own guidance if glucose is low      |
 * | only earlier records have to be sent again | nothing, since an earlier sync has shown it                             |
 *
 * All this opens at once if the person has started the sync and is waiting for the result. Otherwise it waits until no other
 * window is open, except for guidance if glucose is low now.
 */
const showToOwner =
  ({ accepted, justRead, isManual }: SentRecords): AsyncAction =>
  (dispatch, getState) => {
    // With any other window than that of the sync, such as the form for a reading, the person is doing something else by now.
    const isAwaited = isManual && !isWindowOpen({ besides: ZELTO_METER_CONNECTING_MODAL_ID })
    const isLowNow = !!justRead && isGlucoseLowNow(justRead.records)
    if (!justRead?.failure) {
      dispatch(showAcceptedReadings(accepted, { isAwaited, isLowNow }))
      return
    }

    // Only records of earlier reads were accepted, and nobody is waiting for these.
    dispatch(showAcceptedReadings(accepted, { isAwaited: false, isLowNow: false }))
    // During a reset, the open modal would show this failure as one of the reset.
    if (!selectIsZeltoMeterDeleting(getState())) dispatch(showFailure(justRead.failure, isAwaited))
    // Opened last, so that it covers the other modals.
    if (isLowNow) navigateToBiomarkerResponseModal(glucoseGuidance('low'))
  }

/**
 * To be called after records of the meter were sent. Shows the result to the person whose meter it is. If they have logged out in
 * the meantime, what was accepted opens after their next login.
 */
export const showSendResult =
  (owner: string, result: SentRecords): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { accepted } = result
    // Even if all these records were accepted, others may still be unsent.
    const isAllSent = accepted.length > 0 && !(await hasUnsentBatches(owner))
    const isOwnerLoggedIn = String(selectUserId(getState())) === owner
    if (!isOwnerLoggedIn) {
      keepAcceptedForOwner(owner, accepted)
      return
    }
    if (isAllSent && selectHasSyncFailed(getState())) dispatch(clearSyncFailure())
    dispatch(showToOwner(result))
  }
