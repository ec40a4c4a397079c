import { type AsyncAction } from '../../store/actions'
import { selectUserId } from '../../store/slices/user'
import { type UnsentRecords } from './meterLog'
import { resetRetryPause } from './retryPause'
import { type Accepted, type Failure, sendEntry } from './sendEntry'
import { showOutcome } from './showOutcome'
import { release, reserveUnsent } from './unsentRecords'

/**
 * Sends what was just read from the meter, if anything was, and then what earlier reads have left:
 *
 * | the back end                | these records | the next ones |
 * | --------------------------- | ------------- | ------------- |
 * | accepts or refuses          | are done with | are sent      |
 * | has trouble with `justRead` | wait          | wait          |
 * | has trouble with older ones | wait          | are sent      |
 * | doesn't answer              | wait          | wait          |
 *
 * So older records that always bring the back end into trouble don't hold up the others.
 *
 * If somebody else has logged in, the rest waits, and nothing is shown. `isManual` says that the person has asked for the
 * sync. Gives false if the back end didn't answer.
 */
export const sendMeterRecords =
  (owner: string, justRead?: UnsentRecords, isManual = false): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isOwnerLoggedIn = () => String(selectUserId(getState())) === owner
    const entries = [...(justRead ? [justRead] : []), ...(await reserveUnsent(owner))]
    const accepted: Accepted[] = []
    let failure: Failure | undefined
    let isAnswered = true

    try {
      for (const entry of entries) {
        if (!isOwnerLoggedIn()) break
        const result = await dispatch(sendEntry(owner, entry))
        isAnswered = result !== 'offline'
        if (isAnswered) resetRetryPause()
        if (typeof result === 'object') accepted.push(result)
        else if (entry === justRead) failure = result
        if (!isAnswered || failure === 'unavailable') break
      }
    } finally {
      release(entries)
    }

    await dispatch(showOutcome(owner, { accepted, justRead: justRead?.records, failure, isManual }))
    return isAnswered
  }
