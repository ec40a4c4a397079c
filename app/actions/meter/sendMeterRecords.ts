import { type AsyncAction } from '../../store/actions'
import { selectUserId } from '../../store/slices/user'
import { type UnsentBatch } from './meterLog'
import { resetRetryPause } from './retryPause'
import { sendBatch, type SendResult } from './sendBatch'
import { showSendResult } from './showSendResult'
import { releaseBatches, reserveUnsentBatches } from './unsentBatches'

interface Options {
  /** The batch that was just read from the meter. Reserved by the caller, and released here. */
  justRead?: UnsentBatch
  /** Whether the person has started the sync, and not the app by itself. */
  isManual?: boolean
}

/**
 * Sends batches one after the other, and returns the results:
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
const sendBatches =
  (
    owner: string,
    batches: UnsentBatch[],
    justRead?: UnsentBatch,
  ): AsyncAction<Promise<Map<UnsentBatch, SendResult>>> =>
  async (dispatch, getState) => {
    const results = new Map<UnsentBatch, SendResult>()
    for (const batch of batches) {
      const isOwnerLoggedIn = String(selectUserId(getState())) === owner
      if (!isOwnerLoggedIn) break
      const result = await dispatch(sendBatch(owner, batch))
      results.set(batch, result)

      if (result.outcome === 'offline') break
      resetRetryPause()
      if (result.outcome === 'unavailable' && batch === justRead) break
    }
    return results
  }

/** Returns undefined for a batch that was accepted, or that wasn't sent because its owner has logged out. */
const failureOf = (result: SendResult | undefined) =>
  result && result.outcome !== 'accepted' ? result.outcome : undefined

/**
 * Sends all unsent records of the meter, first those that were just read, and shows the result. Returns false if the back end
 * didn't respond to the last request.
 */
export const sendMeterRecords =
  (owner: string, { justRead, isManual = false }: Options = {}): AsyncAction<Promise<boolean>> =>
  async dispatch => {
    const earlierBatches = await reserveUnsentBatches(owner)
    const batches = justRead ? [justRead, ...earlierBatches] : earlierBatches
    const results = await dispatch(sendBatches(owner, batches, justRead)).finally(() =>
      releaseBatches(batches),
    )

    const accepted = [...results.values()].filter(result => result.outcome === 'accepted')
    const justReadResult = justRead && { batch: justRead, failure: failureOf(results.get(justRead)) }
    await dispatch(showSendResult(owner, { accepted, justRead: justReadResult, isManual }))
    return [...results.values()].every(({ outcome }) => outcome !== 'offline')
  }
