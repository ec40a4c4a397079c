import { type AsyncAction } from '../../store/actions'
import { selectUserId } from '../../store/slices/user'
import { type UnsentBatch } from './meterLog'
import { resetRetryPause } from './retryPause'
import { type AcceptedBatch, sendBatch, type SendFailure } from './sendBatch'
import { showSendResult } from './showSendResult'
import { releaseBatches, reserveUnsentBatches } from './unsentBatches'

interface Options {
  /** The batch that was just read from the meter. Reserved by the caller, and released here. */
  justRead?: UnsentBatch
  /** Whether the person has started the sync, and not the app by itself. */
  isManual?: boolean
}

/**
 * Sends all unsent records of the meter, first those that were just read, and shows the result. Returns false if the back end
 * didn't respond.
 *
 * | outcome of a batch      | the batch           | the next batches                          |
 * | ----------------------- | ------------------- | ----------------------------------------- |
 * | `accepted` or `refused` | is deleted          | are sent                                  |
 * | `unavailable`           | is sent again later | wait, too, if this was the `justRead` one |
 * | `offline`               | is sent again later | wait, too                                 |
 *
 * An older batch that is `unavailable` doesn't stop the others: its readings may be what makes the back end fail each time. If
 * somebody else has logged in, the remaining batches wait until their owner is back.
 */
export const sendMeterRecords =
  (owner: string, { justRead, isManual = false }: Options = {}): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isOwnerLoggedIn = () => String(selectUserId(getState())) === owner
    const earlierBatches = await reserveUnsentBatches(owner)
    const batches = justRead ? [justRead, ...earlierBatches] : earlierBatches
    const accepted: AcceptedBatch[] = []
    let justReadFailure: SendFailure | undefined
    let hasResponse = true

    try {
      for (const batch of batches) {
        if (!isOwnerLoggedIn()) break
        const result = await dispatch(sendBatch(owner, batch))
        hasResponse = result.outcome !== 'offline'
        if (hasResponse) resetRetryPause()

        if (result.outcome === 'accepted') accepted.push(result)
        else if (batch === justRead) justReadFailure = result.outcome
        if (!hasResponse || justReadFailure === 'unavailable') break
      }
    } finally {
      releaseBatches(batches)
    }

    await dispatch(
      showSendResult(owner, { accepted, justRead: justRead?.records, justReadFailure, isManual }),
    )
    return hasResponse
  }
