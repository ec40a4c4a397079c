// The result of syncs with the blood meter: the new readings, and the back end's guidance about them.
//
// - The unread result of each person is stored on the phone, so that it opens again after a logout or a restart of the app. It
//   counts as read once its modal has opened, or, if there is guidance, once the person has gone through that.
// - The store has what the open modal shows. Another sync may add to the unread result in the meantime, which the modal doesn't
//   show. So only what the store has is marked as read.

import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { dismissZeltoMeterSyncSuccessModal } from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { ZELTO_METER_SYNC_SUCCESS_MODAL_ID } from '../../navigation/screenIds'
import { encryptedFlags } from '../../storage/encryptedItems'
import { setUnread, loadUnread, getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterSyncComplete } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { selectPersonId } from '../../store/slices/user'
import { selectDeviceRecords, selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'
import { mostUrgentFirst } from './mostUrgentFirst'

interface SyncResult {
  records: SyncedReading[]
  guidance: SafetyFeedbackItem[]
}

const { unreadSyncResult } = encryptedFlags

type Person = string | ReturnType<typeof selectPersonId>

const isEmpty = ({ records, guidance }: SyncResult) => !records.length && !guidance.length

const getUnreadResult = (person: Person): SyncResult =>
  getUnread<SyncResult>(person, unreadSyncResult) ?? { records: [], guidance: [] }

const setUnreadResult = (person: Person, result: SyncResult) =>
  setUnread(person, unreadSyncResult, isEmpty(result) ? undefined : result)

/** Adds the result of a sync to what the person still has to read. Opens nothing. */
export const addToUnreadResult = (person: Person, { records, guidance }: SyncResult) => {
  const unread = getUnreadResult(person)
  setUnreadResult(person, {
    records: [...records, ...unread.records],
    guidance: mostUrgentFirst([...guidance, ...unread.guidance]),
  })
}

/** Compares by content, because items that were loaded from the phone's storage are other objects. */
const without = <Item>(items: Item[], removed: Item[]) => {
  const removedTexts = new Set(removed.map(item => JSON.stringify(item)))
  return items.filter(item => !removedTexts.has(JSON.stringify(item)))
}

/** To be called when the person has gone through the open modal. What it shows is then removed from the unread result. */
export const markSyncResultAsRead = (): AsyncAction => (_dispatch, getState) => {
  const state = getState()
  const person = selectPersonId(state)
  const { records, guidance } = getUnreadResult(person)
  setUnreadResult(person, {
    records: without(records, selectDeviceRecords(state)),
    guidance: without(guidance, selectDeviceSafetyFeedback(state)),
  })
}

/** Opens everything that is unread in a single modal, above all other windows. */
const openUnreadResult = (): AsyncAction => (dispatch, getState) => {
  const { records, guidance } = getUnreadResult(selectPersonId(getState()))
  // If the last result is still open, the new modal has everything in it that the person hasn't read.
  void dismissZeltoMeterSyncSuccessModal()
  dispatch(zeltoMeterSyncComplete(records, guidance))
  if (!guidance.length) dispatch(markSyncResultAsRead())
  navigateToBiomarkerResponseModal({ location: ZELTO_METER_SYNC_SUCCESS_MODAL_ID, isUrgent: true })
}

/**
 * For `whenNoWindowIsOpen`. By the time that it calls this function, somebody else may have logged in, or the result may
 * already have been opened.
 */
const openUnreadResultIfAny = () => {
  const { dispatch, getState } = currentStore()
  if (!isEmpty(getUnreadResult(selectPersonId(getState())))) dispatch(openUnreadResult())
}

/** Opens the unread result of an earlier session, if there is one, as soon as no other window is open. */
export const showUnreadSyncResult = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  await loadUnread(selectPersonId(getState()), unreadSyncResult)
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
