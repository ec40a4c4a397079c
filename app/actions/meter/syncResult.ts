import { type SyncedReading } from '@zelto/experiences/zeltoMeter/SyncedReading'
import { type SafetyFeedbackItem } from '@zelto/wire/meter'
import { navigateToZeltoMeterSyncSuccessModal } from '../../navigation/modals'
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
  dispatch(zeltoMeterSyncComplete(records, guidance))
  if (!guidance.length) dispatch(syncResultSeen())
  void navigateToZeltoMeterSyncSuccessModal()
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

/** Shows what a sync has brought, together with what is still unseen: at once if the person waits for it. */
export const showSyncResult =
  ({ records, guidance }: SyncResult, isAwaited: boolean): AsyncAction =>
  (dispatch, getState) => {
    const unseen = unseenIn(getState()) ?? NOTHING
    keep(getState(), {
      records: [...records, ...unseen.records],
      guidance: [...unseen.guidance, ...guidance],
    })
    if (isAwaited) dispatch(open())
    else whenNoWindowIsOpen(openUnseen)
  }
