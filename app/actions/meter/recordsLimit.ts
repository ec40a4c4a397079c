import { isIOS } from '@zelto/platform/name'
import { openModalIds } from '@zelto/platform/navigation'
import { navigateToZeltoMeterConnectingModal } from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { ZELTO_METER_CONNECTING_MODAL_ID } from '../../navigation/screenIds'
import { currentStore } from '../../store/currentStore'
import { type RootState } from '../../store/rootReducer'
import {
  selectIsZeltoMeterRecordsOverLimit,
  selectIsZeltoMeterSyncing,
  selectLastLimitWarningDate,
  selectTestingRecordsLimit,
} from '../../store/slices/zeltoMeter'

// A full meter needs minutes to return its records. So the app asks the person to delete them, instead of reading them. If the
// person keeps them, the app reads them at the next sync however long it takes, and asks again a day later.

const SYNC_RECORDS_LIMIT = isIOS() ? 500 : 950
const PAIRING_RECORDS_LIMIT = 300
const DAY_MS = 86_400_000

/** Whether to ask the person to delete the meter's records, instead of reading them. */
export const shouldWarnOfLimit = (recordsCount: number, state: RootState) => {
  if (selectTestingRecordsLimit(state)) return true
  const limit = selectIsZeltoMeterSyncing(state) ? SYNC_RECORDS_LIMIT : PAIRING_RECORDS_LIMIT
  const lastWarning = Date.parse(selectLastLimitWarningDate(state)) || 0
  return recordsCount >= limit && Date.now() - lastWarning > DAY_MS
}

const openModal = () => {
  // The sync that has found the full meter may have ended while other windows were open.
  if (selectIsZeltoMeterRecordsOverLimit(currentStore().getState()))
    void navigateToZeltoMeterConnectingModal({ operation: 'sync' })
}

/** Opens the modal that asks the person, once no other window is open. If the modal is open already, it asks by itself. */
export const openLimitWarning = () => {
  if (!openModalIds().includes(ZELTO_METER_CONNECTING_MODAL_ID)) whenNoWindowIsOpen(openModal)
}
