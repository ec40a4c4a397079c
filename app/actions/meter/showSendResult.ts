import { isWindowOpen } from '../../navigation/openWindows'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { dangerOfGlucose } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterError } from '../../store/creators/zeltoMeter'
import { selectUserId } from '../../store/slices/user'
import { selectHasSyncFailed, selectIsZeltoMeterDeleting } from '../../store/slices/zeltoMeter'
import { guideMeterGlucose } from './guideMeterGlucose'
import { type UnsentBatch } from './meterLog'
import { findCurrentGlucose } from './meterReadings'
import { type AcceptedBatch, type SendFailure } from './sendBatch'
import { keepAcceptedForOwner, showAcceptedReadings } from './showAcceptedReadings'
import { showSendFailure } from './showSendFailure'
import { hasUnsentBatches } from './unsentBatches'

interface SentRecords {
  /** Everything that the back end has accepted, including records of earlier reads. */
  accepted: AcceptedBatch[]
  /** The records that were just read from the meter, and why they weren't accepted. Absent if only earlier records were sent. */
  justRead?: { batch: UnsentBatch; failure?: SendFailure }
  /** Whether the person has started the sync, and not the app by itself. */
  isManual: boolean
}

/** In the store, an empty text stands for no error. */
const clearSyncFailure = () => zeltoMeterError('')

/**
 * Shows the person who is logged in how their sync went:
 *
 * | result                                     | shown                                                                         |
 * | ------------------------------------------ | ----------------------------------------------------------------------------- |
 * | any records were accepted                  | the readings, and the back end's guidance                                     |
 * | `justRead` was refused                     | an alert (by `sendBatch`), and the app's own guidance if glucose is dangerous |
 * | `justRead` has to be sent again            | a modal that says so, and the app's own guidance if glucose is dangerous      |
 * | only earlier records have to be sent again | nothing, since an earlier sync has shown it                                   |
 *
 * The app's own guidance opens at once, and so does the back end's if glucose is low now. Everything else only does so if the
 * person is waiting for the result, and otherwise when no other window is open.
 */
const showToOwner =
  ({ accepted, justRead, isManual }: SentRecords): AsyncAction =>
  (dispatch, getState) => {
    // With any other window than that of the sync, such as the form for a reading, the person is doing something else by now.
    const isAwaited = isManual && !isWindowOpen({ besides: ZELTO_METER_CONNECTING_MODAL_ID })
    const glucose = justRead && findCurrentGlucose(justRead.batch)
    if (!justRead?.failure) {
      const isLowNow = !!glucose && dangerOfGlucose(glucose.value) === 'low'
      dispatch(showAcceptedReadings(accepted, { isAwaited, isLowNow }))
      return
    }

    // The records that were just read have failed, so all accepted ones are older. Nobody is waiting for these.
    dispatch(showAcceptedReadings(accepted, { isAwaited: false, isLowNow: false }))
    // During a reset, the open modal would show this failure as one of the reset.
    if (!selectIsZeltoMeterDeleting(getState())) dispatch(showSendFailure(justRead.failure, { isAwaited }))
    // Opened last, so that it covers the other modals.
    if (glucose) dispatch(guideMeterGlucose(glucose))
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
