import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import {
  glucoseGuidance,
  navigateToBiomarkerResponseModal,
  shownGlucoseGuidance,
} from '../../navigation/biomarkerModals'
import { getGlucoseDanger, glucoseValueOf, type QueuedReading, takenAt } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { updateQueuedBiometricReading } from '../../store/creators/biometrics'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { selectPersonId } from '../../store/slices/user'

/**
 * How long the app waits for the back end's guidance before it shows its own. Short, because the patient may already feel
 * unwell.
 */
export const GUIDANCE_TIMEOUT_MS = 3000

/** Whether a low value from after this time still has to be sent. */
export const isLowValueUnsentSince = (time: number, queue: QueuedReading[]) =>
  queue.some(each => getGlucoseDanger(each) === 'low' && takenAt(each) > time)

/**
 * Whether glucose was low after this reading of a high value, so that guidance about the high value would be harmful. There are
 * two cases: the low value was entered after this reading, which was then marked as outdated. Or it was entered before, because
 * patients may enter an earlier reading after a later one. In that case it is looked for among the readings that still have to be
 * sent.
 */
export const isFollowedByLow = (highReading: QueuedReading, queue: QueuedReading[]) =>
  !!highReading.isOutdated || isLowValueUnsentSince(takenAt(highReading), queue)

/**
 * Shows the app's own guidance for a reading with dangerously low or high glucose, if the back end doesn't respond in time. It
 * opens above whatever the patient is doing, once for each reading.
 *
 * Guidance for a high value doesn't open if a low one was taken later (`isFollowedByLow`). Guidance for a low value always opens,
 * even if a high one was taken later, because nobody may miss what to do about low glucose.
 */
export const guideGlucose =
  (reading: QueuedReading): AsyncAction =>
  (dispatch, getState) => {
    const danger = getGlucoseDanger(reading)
    if (danger === 'none' || reading.hasGuidance) return

    const openGuidance = () => {
      const queue = selectQueuedBiomarkerReadings(getState())
      const unsentReading = queue.find(({ id }) => id === reading.id)
      if (!unsentReading || unsentReading.hasGuidance) return
      // After a logout, nobody sees it. `keepUnsentReadings` queues the reading again when the patient is back.
      if (!selectPersonId(getState())) return
      // The guidance would seem to be about today.
      if (isOverADayAgo(takenAt(unsentReading))) return
      if (danger === 'high' && isFollowedByLow(unsentReading, queue)) return

      dispatch(updateQueuedBiometricReading({ ...unsentReading, hasGuidance: true }))
      navigateToBiomarkerResponseModal(glucoseGuidance(danger, [glucoseValueOf(reading)]))
    }

    // Guidance for a high value says to go on with all medications, which is dangerous if glucose is low. So if it is open,
    // guidance for the low value replaces it without a delay.
    const isHarmfulGuidanceOpen = danger === 'low' && shownGlucoseGuidance() === 'high'
    setTimeout(openGuidance, isHarmfulGuidanceOpen ? 0 : GUIDANCE_TIMEOUT_MS)
  }
