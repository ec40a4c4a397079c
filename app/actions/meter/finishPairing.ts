import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { selectUserId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { askMeterIfPossible, untilCancelled } from './askMeter'
import { setMeterClock } from './meterClock'
import { recordPairing, recordReadByOther } from './meterLog'
import { type MeterOperation, runningOperation } from './meterOperation'
import { beginRead, storeNewRecords } from './newRecords'
import { otherOwnersOf, zeltoMeterPaired } from './storedMeter'
import { releaseBatches } from './unsentBatches'

const READ_TIMEOUT_MS = 30_000

/**
 * First reads all records, to find out which ones are new at the first sync. If the read fails, the first sync does that. Some
 * records may already be this person's, if they had paired the same meter before: these are sent by the next retry.
 */
const readAndPair =
  (operation: MeterOperation, deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const owner = String(selectUserId(getState()))
    const confirmedAt = Date.now()

    // The meter returns each record as new only once, and this read gets them. If somebody else has paired the same meter and
    // goes on using it, because this person leaves now, their next read has to ask for all records.
    const otherOwners = await otherOwnersOf(deviceIdentifier, owner)
    await Promise.all(otherOwners.map(recordReadByOther))

    const mode = await beginRead(owner, deviceIdentifier, 'pairing')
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

/**
 * Pairs the connected meter, after the person has confirmed that it is theirs. If they leave the screen before all records are
 * read, the meter isn't paired. Nobody has two meters: while one is paired, `meterEvents` accepts no other.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    const operation = runningOperation()
    if (!operation || operation.isEnding) return
    await untilCancelled(() => dispatch(readAndPair(operation, deviceIdentifier, serialNumber)))
  }
