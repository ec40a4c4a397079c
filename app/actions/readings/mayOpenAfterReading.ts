import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import { GLUCOSE_GUIDANCE_MODAL_ID, REFLECTION_MODAL_ID } from '../../navigation/screenIds'
import { enteredAt, getGlucoseDanger, type QueuedReading } from '../../readings/QueuedReading'
import { isFollowedByLow } from './guideGlucose'

/** The app's own guidance also opens after a response about dangerous glucose that is incomplete, and so can't be shown. */
const isOwnGuidance = ({ location }: ResponseModalTarget) => location === GLUCOSE_GUIDANCE_MODAL_ID
const isQuestion = ({ location }: ResponseModalTarget) => location === REFLECTION_MODAL_ID

const mayOpenAfterLow = (page: ResponseModalTarget, reading: QueuedReading) => {
  // "Have 4 glucose tabs" would seem to be about today.
  if (isOverADayAgo(enteredAt(reading))) return false
  // A question doesn't tell the patient to do anything, so it does no harm later on.
  if (!reading.isOutdated || isQuestion(page)) return true
  // Outdated guidance is better than none. So it only stays closed if the patient has already seen the app's own.
  return !modalKindOf(page.location).mustBeRead || !reading.hasGuidance
}

// Pages about a high value open however late the response is: glucose can stay above 400 for days.
const mayOpenAfterHigh = (page: ResponseModalTarget, reading: QueuedReading, queue: QueuedReading[]) => {
  // By now the patient may be low. What is asked or advised after a high value could then harm them.
  if (reading.isOutdated && modalKindOf(page.location).mustBeRead) return false
  // The app has a single modal for its own guidance, which has to go on showing what to do about the later, low value.
  return !isOwnGuidance(page) || !isFollowedByLow(reading, queue)
}

/**
 * Whether a page may open after a reading. The response to a reading can come late. If its glucose was dangerous, the app may
 * have shown its own guidance by then (`hasGuidance`), or the patient may have entered another value (`isOutdated`).
 */
export const mayOpenAfterReading = (
  page: ResponseModalTarget,
  reading: QueuedReading,
  queue: QueuedReading[],
) => {
  if (isOwnGuidance(page) && reading.hasGuidance) return false
  switch (getGlucoseDanger(reading)) {
    case 'none':
      return true
    case 'low':
      return mayOpenAfterLow(page, reading)
    case 'high':
      return mayOpenAfterHigh(page, reading, queue)
  }
}
