import { type AsyncAction } from '../../store/actions'
import { zeltoMeterRecordsDeleted, zeltoMeterRecordsDeleting } from '../../store/creators/zeltoMeter'
import { selectUserId } from '../../store/slices/user'
import {
  selectIsZeltoMeterSyncing,
  selectZeltoMeterPairedDeviceIdentifier,
} from '../../store/slices/zeltoMeter'
import { askMeter, untilCancelled } from './askMeter'
import { disconnectMeter } from './disconnectMeter'
import { updateLogAfterDeletion } from './meterLogEvents'
import { runningOperation } from './meterOperation'

/**
 * Deletes all records of the connected meter. If the connection is lost meanwhile, the open modal shows the error. Does nothing
 * while the meter is disconnecting.
 */
export const deleteRecords = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const operation = runningOperation()
  if (!operation || operation.isEnding) return
  dispatch(zeltoMeterRecordsDeleting())

  await untilCancelled(async () => {
    await askMeter(operation, 'deletion')
    const state = getState()
    void updateLogAfterDeletion(String(selectUserId(state)), selectZeltoMeterPairedDeviceIdentifier(state))
    dispatch(zeltoMeterRecordsDeleted())
    // A sync has nothing left to read. After a pairing or a reset, the modal disconnects the meter when it closes.
    if (selectIsZeltoMeterSyncing(state)) await dispatch(disconnectMeter())
  })
}
