// Shows the result of syncs with the blood meter in a modal.

import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { dismissZeltoMeterSyncSuccessModal } from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { ZELTO_METER_SYNC_SUCCESS_MODAL_ID } from '../../navigation/screenIds'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterSyncComplete } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { selectPersonId } from '../../store/slices/user'
import { selectDeviceRecords, selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'
import {
  addToUnreadResult,
  getUnreadResult,
  hasContent,
  loadUnreadResult,
  removeFromUnreadResult,
  type SyncResult,
} from './unreadSyncResult'

/** To be called when the person has gone through the open modal. */
export const markSyncResultAsRead = (): AsyncAction => (_dispatch, getState) => {
  const state = getState()
  // The store has what the modal shows. Another sync may have added to the unread result since it opened.
  removeFromUnreadResult(selectPersonId(state), {
    records: selectDeviceRecords(state),
    guidance: selectDeviceSafetyFeedback(state),
  })
}

/** Opens everything that is unread in a single modal, above all other windows. */
const openUnreadResult = (): AsyncAction => (dispatch, getState) => {
  const { records, guidance } = getUnreadResult(selectPersonId(getState()))
  // If the last result is still open, the new modal has everything in it that the person hasn't read.
  void dismissZeltoMeterSyncSuccessModal()
  dispatch(zeltoMeterSyncComplete(records, guidance))
  // Guidance only counts as read when the person has gone through it (`ZeltoMeterSyncSuccessModal`).
  if (!guidance.length) dispatch(markSyncResultAsRead())
  navigateToBiomarkerResponseModal({ location: ZELTO_METER_SYNC_SUCCESS_MODAL_ID, isUrgent: true })
}

/**
 * For `whenNoWindowIsOpen`. By the time that it calls this function, somebody else may have logged in, or the result may
 * already have been opened.
 */
const openUnreadResultIfAny = () => {
  const { dispatch, getState } = currentStore()
  if (hasContent(getUnreadResult(selectPersonId(getState())))) dispatch(openUnreadResult())
}

/** Opens the unread result of an earlier session, if there is one, as soon as no other window is open. */
export const showUnreadSyncResult = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  await loadUnreadResult(selectPersonId(getState()))
  whenNoWindowIsOpen(openUnreadResultIfAny)
}

/**
 * Shows the result of a sync, together with everything that is still unread. Unless `opensAtOnce` is set, it waits until no
 * other window is open.
 */
export const showSyncResult =
  (result: SyncResult, { opensAtOnce }: { opensAtOnce: boolean }): AsyncAction =>
  (dispatch, getState) => {
    addToUnreadResult(selectPersonId(getState()), result)
    if (opensAtOnce) dispatch(openUnreadResult())
    else whenNoWindowIsOpen(openUnreadResultIfAny)
  }
