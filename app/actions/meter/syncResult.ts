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
import { type RootState } from '../../store/rootReducer'
import { selectPersonId } from '../../store/slices/user'
import { selectDeviceRecords, selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'

// What syncs have brought is unread until its page was open, and if it has guidance, until the person has gone through it.
// The phone keeps it over an end of the session and of the app.

interface SyncResult {
  records: SyncedReading[]
  guidance: SafetyFeedbackItem[]
}

const { unreadSyncResult } = encryptedFlags

type Person = string | ReturnType<typeof selectPersonId>

const unreadFor = (person: Person): SyncResult =>
  getUnread<SyncResult>(person, unreadSyncResult) ?? { records: [], guidance: [] }
const unreadIn = (state: RootState) => unreadFor(selectPersonId(state))

const isEmpty = ({ records, guidance }: SyncResult) => !records.length && !guidance.length

const keep = (person: Person, result: SyncResult) =>
  setUnread(person, unreadSyncResult, isEmpty(result) ? undefined : result)

const HOUR_MS = 60 * 60_000
const timeOf = ({ occurred_on }: SafetyFeedbackItem) => Date.parse(occurred_on)
const isOnKetones = ({ key }: SafetyFeedbackItem) => /ketones/.test(key)

/**
 * What to do now comes before what is about last night, which may have arrived later. Within an hour ketones come last:
 * they are often measured right after low glucose.
 */
const mostUrgentFirst = (guidance: SafetyFeedbackItem[]) => {
  const newest = Math.max(...guidance.map(timeOf))
  const hoursBefore = (item: SafetyFeedbackItem) => Math.floor((newest - timeOf(item)) / HOUR_MS)
  return [...guidance].sort(
    (a, b) => hoursBefore(a) - hoursBefore(b) || Number(isOnKetones(a)) - Number(isOnKetones(b)),
  )
}

/** Leaves out what is shown, by its content. */
const without = <Item>(shown: Item[], unread: Item[]) => {
  const shownTexts = new Set(shown.map(item => JSON.stringify(item)))
  return unread.filter(item => !shownTexts.has(JSON.stringify(item)))
}

/** The person has gone through the result on show. What has come since it was opened stays unread. */
export const syncResultSeen = (): AsyncAction => (_dispatch, getState) => {
  const state = getState()
  const { records, guidance } = unreadIn(state)
  keep(selectPersonId(state), {
    records: without(selectDeviceRecords(state), records),
    guidance: without(selectDeviceSafetyFeedback(state), guidance),
  })
}

/** Opens the page with all that is unread, above anything else: what can wait isn't opened before all windows are closed. */
const openUnread = (): AsyncAction => (dispatch, getState) => {
  const { records, guidance } = unreadIn(getState())
  // The last result may still be open. What the person hasn't read there is in this one, too.
  void dismissZeltoMeterSyncSuccessModal()
  dispatch(zeltoMeterSyncComplete(records, guidance))
  if (!guidance.length) dispatch(syncResultSeen())
  navigateToBiomarkerResponseModal({ location: ZELTO_METER_SYNC_SUCCESS_MODAL_ID, isUrgent: true })
}

/** By the time that no window is open, somebody else may be logged in, or the result was opened in another way. */
const openIfUnread = () => {
  const { dispatch, getState } = currentStore()
  if (!isEmpty(unreadIn(getState()))) dispatch(openUnread())
}

/** Opens what the person who is logged in hasn't read yet, as soon as no window is open. */
export const showUnseenSyncResult = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  await loadUnread(selectPersonId(getState()), unreadSyncResult)
  whenNoWindowIsOpen(openIfUnread)
}

/** Adds this to what the person still has to read. If they aren't logged in any more, it opens once they are back. */
export const keepSyncResult = (person: Person, { records, guidance }: SyncResult) => {
  const unread = unreadFor(person)
  keep(person, {
    records: [...records, ...unread.records],
    guidance: mostUrgentFirst([...guidance, ...unread.guidance]),
  })
}

/** Shows what a sync has brought, with all that is still unread: `atOnce`, or else as soon as no window is open. */
export const showSyncResult =
  (result: SyncResult, atOnce: boolean): AsyncAction =>
  (dispatch, getState) => {
    keepSyncResult(selectPersonId(getState()), result)
    if (atOnce) dispatch(openUnread())
    else whenNoWindowIsOpen(openIfUnread)
  }
