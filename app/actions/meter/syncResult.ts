import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { dismissZeltoMeterSyncSuccessModal } from '../../navigation/modals'
import { ZELTO_METER_SYNC_SUCCESS_MODAL_ID } from '../../navigation/screenIds'
import { whenNoWindowIsOpen } from '../../navigation/screenTracking'
import { encryptedFlags } from '../../storage/encryptedItems'
import { keepUnread, restoreUnread, unreadOf } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { zeltoMeterSyncComplete } from '../../store/creators/zeltoMeter'
import { currentStore } from '../../store/currentStore'
import { type RootState } from '../../store/rootReducer'
import { selectPersonId } from '../../store/slices/user'
import { selectDeviceRecords, selectDeviceSafetyFeedback } from '../../store/slices/zeltoMeter'

interface SyncResult {
  records: SyncedReading[]
  guidance: SafetyFeedbackItem[]
}

const NOTHING: SyncResult = { records: [], guidance: [] }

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
  return guidance.sort(
    (a, b) => hoursBefore(a) - hoursBefore(b) || Number(isOnKetones(a)) - Number(isOnKetones(b)),
  )
}

// What syncs have brought is kept until the person has seen it and gone through its guidance.
const { unreadSyncResult } = encryptedFlags

const unseenIn = (state: RootState) => unreadOf<SyncResult>(selectPersonId(state), unreadSyncResult)

const keep = (state: RootState, { records, guidance }: SyncResult) =>
  keepUnread(
    selectPersonId(state),
    unreadSyncResult,
    records.length || guidance.length ? { records, guidance } : undefined,
  )

/** The person has gone through what is on show. What has come since then stays. */
export const syncResultSeen = (): AsyncAction => (_dispatch, getState) => {
  const state = getState()
  const { records, guidance } = unseenIn(state) ?? NOTHING
  const [shownRecords, shownGuidance] = [selectDeviceRecords(state), selectDeviceSafetyFeedback(state)]
  keep(state, {
    records: records.filter(each => !shownRecords.includes(each)),
    guidance: guidance.filter(each => !shownGuidance.includes(each)),
  })
}

const open = (): AsyncAction => (dispatch, getState) => {
  const { records, guidance } = unseenIn(getState()) ?? NOTHING
  // The last result may still be open. What the person hasn't read there is in this one, too.
  void dismissZeltoMeterSyncSuccessModal()
  dispatch(zeltoMeterSyncComplete(records, guidance))
  if (!guidance.length) dispatch(syncResultSeen())
  // What isn't urgent has waited until nothing was open that this could close.
  navigateToBiomarkerResponseModal({ location: ZELTO_METER_SYNC_SUCCESS_MODAL_ID }, true)
}

const openUnseen = () => {
  const { dispatch, getState } = currentStore()
  if (unseenIn(getState())) dispatch(open())
}

/** Opens what the person who is logged in hasn't seen yet, as soon as it covers nothing else. */
export const showUnseenSyncResult = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  await restoreUnread(selectPersonId(getState()), unreadSyncResult)
  whenNoWindowIsOpen(openUnseen)
}

/**
 * Shows what a sync has brought, together with what is still unseen: at once if it `isUrgent`, else as soon as it covers
 * nothing.
 */
export const showSyncResult =
  ({ records, guidance }: SyncResult, isUrgent: boolean): AsyncAction =>
  (dispatch, getState) => {
    const unseen = unseenIn(getState()) ?? NOTHING
    keep(getState(), {
      records: [...records, ...unseen.records],
      guidance: mostUrgentFirst([...guidance, ...unseen.guidance]),
    })
    if (isUrgent) dispatch(open())
    else whenNoWindowIsOpen(openUnseen)
  }
