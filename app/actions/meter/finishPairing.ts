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

    // The meter gives new records only once. If it stays that of somebody else, this read has taken theirs away. So their
    // next read has to ask for all, which is noted first.
    const others = await otherOwnersOf(deviceIdentifier, owner)
    await Promise.all(others.map(noteIncomplete))

    const isFirst = (await beginRead(owner, deviceIdentifier)) === 'first'
    const answer = await askMeterIfPossible(use, 'allRecords', READ_TIMEOUT_MS)

    // First the log, then the pairing: a paired meter that still counts as away would lose all of its readings.
    if (answer !== 'none') {
      const { entry } = await keepRecords(owner, answer.records ?? [], isFirst ? 'first' : 'all')
      release([entry])
    }
    await noteMeterBack(owner, confirmedAt)
    if (!isSameSession()) return
    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))

    await setMeterClock(use)
  }
