import { DeviceManager, type MeterEvent, type MeterEventPayload } from '@zelto/platform/bloodMeter'
import { captureException, captureMessage } from '@zelto/platform/crashReporter'
import { type AsyncAction } from '../../store/actions'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { selectUserId } from '../../store/slices/user'
import { type MeterUse, runningMeterUse } from './meterLock'
import { beginRead, keepRead, noteForgotten, noteReturned, putBack } from './meterLog'
import { otherOwnersOf, zeltoMeterPaired } from './storedMeter'
import { storeTimezoneOffset } from './timezoneOffset'

const READ_TIMEOUT_MS = 30_000
const CLOCK_TIMEOUT_MS = 10_000

/** No failures: some phones go on finding meters, and records may come late. */
const HARMLESS: MeterEvent[] = ['deviceDiscovered', 'recordsRead']

/** Gives what the meter answers to a command, or nothing if it fails or stays silent. */
const ask = (use: MeterUse, expected: MeterEvent, timeout: number, command: () => void) =>
  new Promise<MeterEventPayload | undefined>(resolve => {
    use.listener = (event, payload) => {
      if (event === expected) resolve(payload)
      // iOS also tells of each command that has worked.
      else if (!HARMLESS.includes(event) && !payload.didProcessCommand) {
        captureMessage('A new meter has failed while it was paired', { extra: { event } })
        resolve(undefined)
      }
    }
    setTimeout(resolve, timeout)
    command()
  }).catch((error: unknown) => void captureException(error))

/**
 * Pairs the connected meter, once the person has said that it is theirs. First its newest record is noted, so that what
 * they measure from now on arrives with the first sync, and its clock is set. If that fails, the first sync notes where to
 * begin. A meter that is paired again may hold readings of this person that haven't been sent, which the first sync sends, too.
 */
export const finishPairing =
  (deviceIdentifier: string, serialNumber: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const use = runningMeterUse()
    if (!use || use.isEnding) return
    const owner = String(selectUserId(getState()))
    const confirmedAt = Date.now()
    // The meter gives what is new only once. If the person leaves before the end, it is still somebody else's.
    for (const other of await otherOwnersOf(deviceIdentifier, owner))
      await beginRead(other, deviceIdentifier, true)
    const { isFirst } = await beginRead(owner, deviceIdentifier)
    const readAll = () => DeviceManager.readRecords(false, false)
    const answer = await ask(use, 'recordsRead', READ_TIMEOUT_MS, readAll)
    if (use.isEnding) return
    if (answer?.records) {
      const { entry } = await keepRead(owner, answer.records, { isFirst, isAll: true })
      putBack([entry])
      // The person may leave before the end.
      await noteForgotten(owner)
    }
    const setClock = () => DeviceManager.setTime(Date.now())
    if (await ask(use, 'timeSet', CLOCK_TIMEOUT_MS, setClock))
      await storeTimezoneOffset(new Date().getTimezoneOffset()).catch(captureException)
    use.listener = undefined
    if (use.isEnding) return
    void noteReturned(owner, confirmedAt)
    dispatch(zeltoMeterPaired(deviceIdentifier, serialNumber))
    dispatch(setShowPairDeviceCallout(false))
  }
