import { type NetworkState } from '@zelto/platform/network'
import { MODAL_DISMISS_DURATION } from '@zelto/theme/animation'
import { isLongPast } from '@zelto/utils/isLongPast'
import { isSame } from '@zelto/utils/values'
import { navigateToBiomarkerResponseModal, shownGlucoseGuidance } from '../../navigation/biomarkerModals'
import { dismissGlucoseGuidanceModal } from '../../navigation/modals'
import { modalKindOf } from '../../navigation/modalTable'
import { GLUCOSE_GUIDANCE_MODAL_ID } from '../../navigation/screenIds'
import { whenNoWindowIsOpen } from '../../navigation/screenTracking'
import { dangerOf, enteredAt, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import {
  queuedReadingsSelector,
  selectQueuedBiomarkerReadings,
  sendingReadingsSelector,
} from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'
import { sessionCheck } from '../sessionCheck'
import { sendBiometricRequest } from './sendBiometricRequest'
import { keepResponse } from './unreadResponses'
import { Line, lineOf, whenAnotherIsAnswered, whenLineChanges } from './whatFollows'

const SEND_DELAY_MS = 100
/** On Android each new connection is "not reachable" at first. What fails by then would soon be sent again. */
const TRY_DELAY_MS = 1500

/** Phones open only a few connections to a host. More requests would time out while they wait for one. */
const MAX_SENDING = 5

/** Counts how often the line has become worse, and better: also when a new connection turns out to reach the internet. */
const internet = { line: Line.None, type: 'none', outages: 0, returns: 0 }

const changeAll =
  (whatFollows: (reading: QueuedReading) => QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    for (const reading of selectQueuedBiomarkerReadings(getState())) {
      const next = whatFollows(reading)
      if (!isSame(next, reading)) dispatch(updateQueuedBiometricReading(next))
    }
  }

/** `isChange` is false until it is first known, after Today has opened, whether the internet can be reached. */
export const followInternet =
  (state: NetworkState, isChange: boolean): AsyncAction =>
  dispatch => {
    // From Wi-Fi to mobile data an iPhone tells of no outage, but what was under way is lost.
    const before = state.type === internet.type ? internet.line : Line.None
    const now = lineOf(state)
    if (Math.min(before, now) < internet.line) internet.outages++
    if (now > before) internet.returns++
    internet.line = now
    internet.type = state.type
    dispatch(changeAll(reading => whenLineChanges(reading, { before, now, isChange })))
  }

/** Closes the app's own guidance, unless it is about a later value above 400 by now. */
const closeLowGlucoseGuidance = () => {
  if (shownGlucoseGuidance() === 'low') void dismissGlucoseGuidanceModal()
}

const send =
  (reading: QueuedReading): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    const danger = dangerOf(reading)
    const { outages, returns, line } = internet
    const { isAnswered, nextLocation } = await dispatch(sendBiometricRequest(reading, line))
    if (!isSameSession()) return
    if (line !== Line.Good && isAnswered) dispatch(changeAll(whenAnotherIsAnswered))
    // When the internet came back, the request that was lost before hadn't failed yet. So it goes again only now.
    if (!isAnswered && internet.outages !== outages && internet.returns !== returns)
      dispatch(
        changeAll(each =>
          each.id === reading.id && each.status === 'ERROR' ? { ...each, status: 'QUEUED' } : each,
        ),
      )
    if (!nextLocation) return
    // The app's own guidance was there at once, and "Have 4 glucose tabs" bears no date. A question about other values has
    // to open at any time: only its answer leads to what to do.
    if (danger === 'low' && isLongPast(enteredAt(reading))) return
    const { isGuidance } = modalKindOf(nextLocation.location)
    const forget = keepResponse(selectPersonId(getState()), nextLocation)
    const open = () => {
      // The modal keeps it from now on. Or it is open already, since the app has begun anew.
      if (!isSameSession() || !forget()) return
      navigateToBiomarkerResponseModal(nextLocation, danger !== 'none')
      // What the programme says takes the place of the app's own guidance, which stays until it is covered.
      if (danger === 'low' && isGuidance && nextLocation.location !== GLUCOSE_GUIDANCE_MODAL_ID)
        setTimeout(closeLowGlucoseGuidance, MODAL_DISMISS_DURATION)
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
    const { line, outages } = internet
    const delay = line === Line.Good ? SEND_DELAY_MS : TRY_DELAY_MS
    // On a line that has just become worse they would get lost, and need the patient. So they wait anew.
    const go = () => {
      const isWorse = internet.line !== Line.Good && internet.outages !== outages
      dispatch(isWorse ? sendQueuedReadings(queued) : sendWaiting(queued))
    }
    if (line !== Line.None) setTimeout(go, delay)
    else dispatch(changeAll(reading => whenLineChanges(reading, { before: line, now: line, isChange: true })))
  }
