import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { selectUserId } from '../../store/slices/user'
import { askMeterIfPossible } from './askMeter'
import { setMeterClock } from './meterClock'
import { noteIncomplete, noteMeterAway, noteMeterBack } from './meterLog'
import { runningMeterUse } from './meterUse'
import { beginRead, keepRecords } from './newRecords'
import { otherOwnersOf, zeltoMeterPaired } from './storedMeter'
import { release } from './unsentRecords'

const READ_TIMEOUT_MS = 30_000

/**
 * Pairs the connected meter, once the person has said that it is theirs.
 *
 * The meter is read at once, so that what they measure from now on arrives with the first sync. If the read fails, the first
 * sync only notes where to begin. A meter that is paired again may hold readings of this person that haven't been sent yet:
 * these are kept, too.
 *
 * Until the last lines the person may leave, or the app may end. Then the meter isn't paired, and what it measures is none
 * of theirs.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const use = runningMeterUse()
    if (!use || use.isEnding) return
    const owner = String(selectUserId(getState()))
    const confirmedAt = Date.now()

    // The meter gives new records only once. If it stays that of somebody else, this read has taken theirs away. So their
    // next read has to ask for all, which is noted first.
    const others = await otherOwnersOf(deviceIdentifier, owner)
    await Promise.all(others.map(noteIncomplete))

    const isFirst = (await beginRead(owner, deviceIdentifier)) === 'first'
    const answer = await askMeterIfPossible(use, 'allRecords', READ_TIMEOUT_MS)
    if (answer !== 'none') {
      const { entry } = await keepRecords(owner, answer.records ?? [], isFirst ? 'first' : 'all')
      release([entry])
      // If the person leaves now, all that follows is somebody else's.
      await noteMeterAway(owner)
    }

    await setMeterClock(use)
    if (use.isEnding) return
    // First the log, then the pairing: a paired meter that still counts as away would lose all of its readings.
    void noteMeterBack(owner, confirmedAt)
    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))
  }
