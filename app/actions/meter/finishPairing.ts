import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { selectUserId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { askMeterIfPossible } from './askMeter'
import { setMeterClock } from './meterClock'
import { noteIncomplete, noteMeterBack } from './meterLog'
import { runningMeterUse } from './meterUse'
import { beginRead, keepRecords } from './newRecords'
import { otherOwnersOf, zeltoMeterPaired } from './storedMeter'
import { release } from './unsentRecords'

const READ_TIMEOUT_MS = 30_000

/**
 * Pairs the connected meter, once the person has said that it is theirs. They have no other one: as long as a meter is
 * paired, `meterEvents` lets no other connect.
 *
 * The meter is read at once, so that what they measure from now on arrives with the first sync. If the read fails, the first
 * sync only notes where to begin. A meter that is paired again may hold readings of this person that haven't been sent yet:
 * these are kept, too.
 *
 * Whoever leaves before the read has ended hasn't paired the meter, and what it measures is none of theirs.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const use = runningMeterUse()
    if (!use || use.isEnding) return
    const isSameSession = sessionCheck(getState)
    const owner = String(selectUserId(getState()))
    const confirmedAt = Date.now()

    // Somebody else may have paired this meter, and keeps it if this person leaves now. But it gives new records only once, and
    // this read takes them. So the next read of the other person has to ask for all.
    const others = await otherOwnersOf(deviceIdentifier, owner)
    await Promise.all(others.map(noteIncomplete))

    const read = (await beginRead(owner, deviceIdentifier)) === 'first' ? 'first' : 'all'
    const answer = await askMeterIfPossible(use, 'allRecords', READ_TIMEOUT_MS)

    // The readings of a meter that was forgotten are dropped. So the log has to know that it is back before it is paired.
    if (answer === 'none') await noteMeterBack(owner, confirmedAt)
    else {
      const { entry } = await keepRecords(owner, answer.records ?? [], read)
      // The next regular try sends it.
      release([entry])
    }
    if (!isSameSession()) return
    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))

    await setMeterClock(use)
  }
