import { type AsyncAction } from '../../store/actions'
import { selectUserId } from '../../store/slices/user'
import { selectDateSynced, selectZeltoMeterPairedDeviceIdentifier } from '../../store/slices/zeltoMeter'
import { askMeter } from './askMeter'
import { type UnsentRecords } from './meterLog'
import { type MeterUse } from './meterUse'
import { beginRead, keepRecords } from './newRecords'
import { zeltoMeterSynced } from './storedMeter'

interface MeterReading {
  owner: string
  /** What is new, kept until it is sent. Nobody else sends it until the caller hands it to `release`. */
  entry: UnsentRecords
  /** How many records the meter has given, old ones among them. */
  count: number
  /** The meter has given some as new that an earlier read had brought. */
  hasRepeated: boolean
}

/**
 * Reads what is new on the paired meter, and keeps it on the phone. The meter gives new records only once. So before it is
 * asked, `beginRead` notes that some may be missing, and the write that keeps them takes the note away. If the app, the
 * meter or the person ends the read in between, the next one asks for all records.
 */
export const readMeter =
  (use: MeterUse): AsyncAction<Promise<MeterReading>> =>
  async (dispatch, getState) => {
    const state = getState()
    const owner = String(selectUserId(state))
    const wasSynced = selectDateSynced(state) !== ''
    const read = await beginRead(owner, selectZeltoMeterPairedDeviceIdentifier(state), wasSynced)
    const { records = [] } = await askMeter(use, read === 'new' ? 'newRecords' : 'allRecords')
    if (!wasSynced) void dispatch(zeltoMeterSynced())
    return { owner, count: records.length, ...(await keepRecords(owner, records, read)) }
  }
