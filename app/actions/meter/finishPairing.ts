import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { selectUserId } from '../../store/slices/user'
import { noteValues } from '../readings/showGuidance'
import { sessionCheck } from '../sessionCheck'
import { askMeterIfPossible, untilCancelled } from './askMeter'
import { setMeterClock } from './meterClock'
import { updateLogAfterPairing, updateLogAfterReadByOther } from './meterLogEvents'
import { type MeterOperation, runningOperation } from './meterOperation'
import { valuesOf } from './meterReadings'
import { storeNewRecords } from './newRecords'
import { beginRead, READ_COMMANDS } from './readMode'
import { otherOwnersOf, zeltoMeterPaired } from './storedMeter'
import { releaseBatches } from './unsentBatches'

const READ_TIMEOUT_MS = 30_000

/**
 * Finds out which records the meter already has, so that the first sync can tell which ones are new. If the meter doesn't return
 * them in time, the pairing goes on, and the first sync does this instead.
 */
const readExistingRecords = async (operation: MeterOperation, owner: string, meter: string) => {
  const confirmedAt = Date.now()

  // The meter returns each record as new only once, and this read gets them. If the same meter is already paired with somebody
  // else, and this person leaves before the end, the next read for the other person has to ask for all records.
  const otherOwners = await otherOwnersOf(meter, owner)
  await Promise.all(otherOwners.map(updateLogAfterReadByOther))

  const mode = await beginRead(owner, meter, 'pairing')
  const response = await askMeterIfPossible(operation, READ_COMMANDS[mode], READ_TIMEOUT_MS)
  if (response === 'none') {
    await updateLogAfterPairing(owner, confirmedAt)
    return
  }
  const { batch } = await storeNewRecords(owner, response.records ?? [], mode)
  // A person who pairs their former meter again may have new records on it. The next retry sends them.
  noteValues(owner, valuesOf(batch))
  releaseBatches([batch])
}

const readAndPair =
  (operation: MeterOperation, deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    // Has to come before the pairing, because it also ends the time in which the meter didn't belong to this person. Otherwise, if
    // the app ended in between, the next sync would ignore new readings of a meter that the person had removed before.
    await readExistingRecords(operation, String(selectUserId(getState())), deviceIdentifier)
    if (!isSameSession()) return

    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))
    await setMeterClock(operation)
  }

/**
 * Pairs the connected meter, after the person has confirmed that it is theirs. If they leave the screen before all records are
 * read, the meter isn't paired. Nobody has two meters: while one is paired, `meterEventHandlers` accepts no other.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async dispatch => {
    const operation = runningOperation()
    if (!operation || operation.isEnding) return
    await untilCancelled(() => dispatch(readAndPair(operation, deviceIdentifier, serialNumber)))
  }
