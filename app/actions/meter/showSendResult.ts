import { isWindowOpen } from '../../navigation/openWindows'
import { GLUCOSE_GUIDANCE_MODAL_ID, ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterError } from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import { selectUserId } from '../../store/slices/user'
import { selectHasSyncFailed, selectZeltoMeterStatus } from '../../store/slices/zeltoMeter'
import { changeGuidance, showGuidance } from '../readings/showGuidance'
import { setAnswer } from '../readings/unreadChanges'
import { type UnsentBatch } from './meterLog'
import { valuesOf } from './meterReadings'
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

const { DELETING, PAIRING } = ZeltoMeterStatus

/** In the store, an empty text stands for no error. */
const clearSyncFailure = () => zeltoMeterError('')

/** The modals that may be open while somebody waits for the result of a sync: that of the sync, and guidance above it. */
const SYNC_MODALS = [ZELTO_METER_CONNECTING_MODAL_ID, GLUCOSE_GUIDANCE_MODAL_ID]

/**
 * To be called after records of the meter were sent. Shows the result to the person whose meter it is. If they have logged out in
 * the meantime, what was accepted opens after their next login.
 *
 * | result                                     | shown                                                                         |
 * | ------------------------------------------ | ----------------------------------------------------------------------------- |
 * | any records were accepted                  | the readings, and the back end's guidance (`showGuidance`)                    |
 * | `justRead` was refused                     | an alert (by `sendBatch`), and the app's own guidance if a value is dangerous |
 * | `justRead` has to be sent again            | a modal that says so, and the app's own guidance if a value is dangerous      |
 * | only earlier records have to be sent again | nothing, since an earlier sync has shown it                                   |
 */
export const showSendResult =
  (owner: string, { accepted, justRead, isManual }: SentRecords): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isOwnerLoggedIn = () => String(selectUserId(getState())) === owner
    // With any other window, such as the form for a reading, the person is doing something else by now.
    const isAwaited = isManual && isOwnerLoggedIn() && !isWindowOpen({ besides: SYNC_MODALS })
    // If the records that were just read have failed, all accepted ones are older. Nobody is waiting for these.
    keepAcceptedForOwner(owner, accepted, { isAwaited: isAwaited && !justRead?.failure })
    // Without an answer, the app says by itself what to do about a dangerous value.
    if (justRead?.failure) changeGuidance(owner, setAnswer(valuesOf(justRead.batch), 'failed'))

    // Even if all these records were accepted, others may still be unsent.
    const isAllSent = accepted.length > 0 && !(await hasUnsentBatches(owner))
    if (!isOwnerLoggedIn()) return
    if (isAllSent && selectHasSyncFailed(getState())) dispatch(clearSyncFailure())
    dispatch(showAcceptedReadings(accepted))
    // During a reset or a pairing, the open modal would show this failure as its own.
    const isResetOrPairing = [DELETING, PAIRING].includes(selectZeltoMeterStatus(getState()))
    if (justRead?.failure && !isResetOrPairing) dispatch(showSendFailure(justRead.failure, { isAwaited }))
    // Comes last, so that guidance covers the other modals.
    await showGuidance()
  }
