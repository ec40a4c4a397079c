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
 * sync only notes where to begin. A meter that is paired again may hold readings of this person that haven't been sent yet,
 * which are kept, too.
 *
 * The app or the pairing may end after each line. The order protects whose readings those on the meter are:
 * 1. Who else has paired the meter may still own it, but this read takes away what is new for them. So their log is told first.
 * 2. As soon as the records are kept, the meter counts as away: if the person leaves now, later ones are none of theirs.
 * 3. Only when nothing is left to do does it come back to them, as of their confirmation, and is paired.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const use = runningMeterUse()
    if (!use || use.isEnding) return
    const owner = String(selectUserId(getState()))
    const confirmedAt = Date.now()

    const others = await otherOwnersOf(deviceIdentifier, owner)
    await Promise.all(others.map(noteIncomplete))

    const isFirst = (await beginRead(owner, deviceIdentifier)) === 'first'
    const answer = await askMeterIfPossible(use, 'allRecords', READ_TIMEOUT_MS)
    if (answer !== 'none') {
      const { entry } = await keepRecords(owner, answer.records ?? [], isFirst ? 'first' : 'all')
      release([entry])
      await noteMeterAway(owner)
    }

    await setMeterClock(use)
    if (use.isEnding) return
    void noteMeterBack(owner, confirmedAt)
    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))
  }
