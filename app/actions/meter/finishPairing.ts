import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { selectUserId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { askMeterIfPossible } from './askMeter'
import { setMeterClock } from './meterClock'
import { recordPairing, recordReadByOther } from './meterLog'
import { runningOperation } from './meterOperation'
import { beginRead, storeNewRecords } from './newRecords'
import { otherOwnersOf, zeltoMeterPaired } from './storedMeter'
import { releaseBatches } from './unsentBatches'

const READ_TIMEOUT_MS = 30_000

/**
 * Pairs the connected meter, after the person has confirmed that it is theirs. Nobody has two meters: while one is paired,
 * `meterEvents` accepts no other.
 *
 * First it reads all records, to find out which ones are new at the first sync. If the read fails, the first sync does that.
 * Some records may already be this person's, if they had paired the same meter before: these are sent by the next retry.
 *
 * If the person leaves the screen during the read, the meter isn't paired: `askMeterIfPossible` then stays pending for ever,
 * and the lines after it don't run.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const operation = runningOperation()
    if (!operation || operation.isEnding) return
    const isSameSession = sessionCheck(getState)
    const owner = String(selectUserId(getState()))
    const confirmedAt = Date.now()

    // The meter returns each record as new only once, and this read gets them. If somebody else has paired the same meter and
    // goes on using it, because this person leaves now, their next read has to ask for all records.
    const otherOwners = await otherOwnersOf(deviceIdentifier, owner)
    await Promise.all(otherOwners.map(recordReadByOther))

    const mode = await beginRead(owner, deviceIdentifier, { readsAll: true })
    const response = await askMeterIfPossible(operation, 'allRecords', READ_TIMEOUT_MS)

    // The log is updated before the meter is paired. If the app ended in between and the meter was already paired, the next
    // sync would drop new readings, as if the meter still belonged to somebody else.
    if (response === 'none') await recordPairing(owner, confirmedAt)
    else {
      const { batch } = await storeNewRecords(owner, response.records ?? [], mode)
      releaseBatches([batch])
    }
    if (!isSameSession()) return
    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))

    await setMeterClock(operation)
  }
