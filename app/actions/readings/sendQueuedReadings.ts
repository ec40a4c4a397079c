import { type NetworkState } from '@zelto/platform/network'
import { MODAL_DISMISS_DURATION } from '@zelto/theme/animation'
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { dismissLowGlucoseModal } from '../../navigation/modals'
import { modalKindOf } from '../../navigation/modalTable'
import { LOW_GLUCOSE_MODAL_ID } from '../../navigation/screenIds'
import { whenNoWindowIsOpen } from '../../navigation/screenTracking'
import { enteredAt, isLowGlucose, needsAttention, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { type RootState } from '../../store/rootReducer'
import {
  queuedErrorReadingsSelector,
  queuedReadingsSelector,
  sendingReadingsSelector,
} from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { sendBiometricRequest } from './sendBiometricRequest'
import { keepResponse, LONGEST_MS } from './unreadResponses'

const SEND_DELAY_MS = 100
/** On Android each new connection is "not reachable" at first. What fails by then would soon be sent again. */
const TRY_DELAY_MS = 1500

/** Phones open only a few connections to a host. More requests would time out while they wait for one. */
const MAX_SENDING = 5

/** Counts how often the internet has gone, and has come: also when a new connection turns out to reach it. */
const internet = { isReachable: false, isWorthATry: false, outages: 0, returns: 0 }

/** With any connection readings are tried: some workplaces, filters and VPNs block only the phone's check. */
const isWorthATry = ({ type, isReachable }: NetworkState) =>
  isReachable === true || (isReachable === false && type !== 'none' && type !== 'unknown')

const setStatus =
  (readings: QueuedReading[], status: QueuedReading['status']): AsyncAction =>
  dispatch => {
    for (const reading of readings) dispatch(updateQueuedBiometricReading({ ...reading, status }))
  }

/** Those that only wait for the internet. */
const selectWaiting = (state: RootState) =>
  queuedErrorReadingsSelector(state).filter(reading => !needsAttention(reading))

/** `isChange` is false until it is first known, after Today has opened, whether the internet can be reached. */
export const followInternet =
  (state: NetworkState, isChange: boolean): AsyncAction =>
  (dispatch, getState) => {
    const before = { ...internet }
    internet.isReachable = state.isReachable === true
    internet.isWorthATry = isWorthATry(state)
    if ((before.isReachable && !internet.isReachable) || (before.isWorthATry && !internet.isWorthATry))
      internet.outages++
    // What is still being tried may arrive now. So its failure counts, also if the app ends before.
    if (internet.isReachable)
      for (const reading of sendingReadingsSelector(getState()).filter(({ isTry }) => isTry))
        dispatch(updateQueuedBiometricReading({ ...reading, isTry: false }))
    const isBack = internet.isReachable && !before.isReachable
    if (isBack || (internet.isWorthATry && !before.isWorthATry)) {
      internet.returns++
      // At first only those that have never been sent: the others failed in an earlier session, and may have arrived.
      const select = isBack && isChange ? queuedErrorReadingsSelector : selectWaiting
      dispatch(setStatus(select(getState()), 'QUEUED'))
    } else if (!internet.isWorthATry) dispatch(setStatus(queuedReadingsSelector(getState()), 'ERROR'))
  }

const send =
  (reading: QueuedReading): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const { outages, returns, isReachable } = internet
    const { isAnswered, nextLocation } = await dispatch(sendBiometricRequest(reading, isReachable))
    if (!isSameSession()) return
    // The internet is there after all.
    if (!isReachable && isAnswered) dispatch(setStatus(selectWaiting(getState()), 'QUEUED'))
    if (internet.outages !== outages && internet.returns !== returns) {
      // When the internet came back, the lost request hadn't failed yet. So the reading is queued again only now.
      const failed = queuedErrorReadingsSelector(getState()).filter(({ id }) => id === reading.id)
      dispatch(setStatus(failed, 'QUEUED'))
    }
    if (!nextLocation) return
    // The app's own guidance was there at once, and "Have 4 glucose tabs" bears no date. A question about other values has
    // to open at any time: only its answer leads to what to do.
    if (isLowGlucose(reading) && enteredAt(reading) < Date.now() - LONGEST_MS) return
    const forget = keepResponse(selectPersonId(getState()), nextLocation)
    const { isGuidance } = modalKindOf(nextLocation.location)
    const open = () => {
      // The modal keeps it from now on. Or it is open already, since the app has begun anew.
      if (!isSameSession() || !forget()) return
      navigateToBiomarkerResponseModal(nextLocation)
      // What the programme says takes the place of the app's own guidance, which stays until it is covered.
      if (isLowGlucose(reading) && isGuidance && nextLocation.location !== LOW_GLUCOSE_MODAL_ID)
        setTimeout(dismissLowGlucoseModal, MODAL_DISMISS_DURATION)
    }
    // Praise for one reading mustn't cover the guidance for another.
    setTimeout(() => (isGuidance ? open() : whenNoWindowIsOpen(open)), MODAL_DISMISS_DURATION)
  }

/** Sends those that are still queued. */
const sendWaiting =
  (readings: QueuedReading[]): AsyncAction =>
  (dispatch, getState) => {
    for (const { id } of readings) {
      if (sendingReadingsSelector(getState()).length >= MAX_SENDING) return
      const reading = queuedReadingsSelector(getState()).find(each => each.id === id)
      if (reading) void dispatch(send(reading))
    }
  }

/** To be called after each change of the queue, also when a reading has been sent and the next may follow. */
export const sendQueuedReadings =
  (queued: QueuedReading[]): AsyncAction =>
  dispatch => {
    if (!queued.length) return
    // No need to clear the timer: a new root has the same queue, and a logout empties it.
    const delay = internet.isReachable ? SEND_DELAY_MS : TRY_DELAY_MS
    if (internet.isWorthATry) setTimeout(() => dispatch(sendWaiting(queued)), delay)
    else dispatch(setStatus(queued, 'ERROR'))
  }
