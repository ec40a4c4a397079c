import { type AsyncAction } from '../../store/actions'
import { startMeterAction } from '../../store/creators/zeltoMeter'
import { ZeltoMeterStatus } from '../../store/meter'
import { selectUserId } from '../../store/slices/user'
import { endMeterAction } from './disconnectMeter'
import { acquireMeter } from './meterOperation'
import { sendMeterRecords } from './sendMeterRecords'
import { hasUnsentBatches } from './unsentBatches'

/** Starts an operation if there are unsent records, as soon as no other one is running. */
const acquireMeterIfUnsent = async (owner: string) =>
  (await hasUnsentBatches(owner)) ? acquireMeter() : undefined

let isWaitingToSend = false

/**
 * Sends the records that earlier syncs couldn't send, as soon as no other operation is running. Meanwhile the app shows the
 * meter as busy, although it isn't needed. Does nothing if an earlier call is still waiting.
 */
export const syncOfflineData = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (isWaitingToSend) return
  isWaitingToSend = true
  const selectOwner = () => String(selectUserId(getState()))
  const operation = await acquireMeterIfUnsent(selectOwner()).finally(() => {
    isWaitingToSend = false
  })
  if (!operation) return

  dispatch(startMeterAction(ZeltoMeterStatus.SYNCING_OFFLINE_DATA))
  // Selected again, because somebody else may have logged in during the wait. Then their own unsent records are sent.
  await dispatch(sendMeterRecords(selectOwner())).finally(() => dispatch(endMeterAction(operation)))
}
