import { captureException } from '@zelto/platform/crashReporter'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { type ReadingAnswer } from '@zelto/wire/readings'
import { glucoseGuidance, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import { GLUCOSE_GUIDANCE_MODAL_ID, REFLECTION_MODAL_ID } from '../../navigation/screenIds'
import { enteredAt, getGlucoseDanger, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { translateResponse } from '../../store/feedback'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { chooseResponse } from './chooseResponse'
import { isFollowedByLow } from './guideGlucose'

// The response may come long after the reading. In the meantime the app may have shown its own guidance (`hasGuidance`), and the
// patient may have entered another value, after which guidance about this one would be harmful (`isOutdated`). So a page about
// dangerous glucose doesn't always open.

/** Whether a page about low glucose may open. In case of doubt it does, because nobody may miss what to do. */
const mayOpenAfterLow = ({ location }: ResponseModalTarget, reading: QueuedReading) => {
  // "Have 4 glucose tabs" would seem to be about today.
  if (isOverADayAgo(enteredAt(reading))) return false
  // The question has no guidance in it. Only the response to the patient's answer says what to do.
  if (location === REFLECTION_MODAL_ID) return true

  const isHarmful = !!reading.isOutdated && modalKindOf(location).mustBeRead
  return !isHarmful || !reading.hasGuidance
}

const mayOpenAfterHigh = (
  { location }: ResponseModalTarget,
  reading: QueuedReading,
  queue: QueuedReading[],
) => {
  if (reading.isOutdated && modalKindOf(location).mustBeRead) return false
  // If the low value was entered before this one, but taken after it, only the app's own guidance stays closed. That is shown in a
  // single modal, where this page would replace guidance for the low value.
  return location !== GLUCOSE_GUIDANCE_MODAL_ID || !isFollowedByLow(reading, queue)
}

const mayOpen = (page: ResponseModalTarget, reading: QueuedReading, queue: QueuedReading[]) => {
  const wasAlreadyShown = page.location === GLUCOSE_GUIDANCE_MODAL_ID && reading.hasGuidance
  if (wasAlreadyShown) return false

  const danger = getGlucoseDanger(reading)
  if (danger === 'low') return mayOpenAfterLow(page, reading)
  return danger === 'none' || mayOpenAfterHigh(page, reading, queue)
}

interface Options {
  /** Whether the patient had to wait so long for the response that praise would be out of place. */
  isTooLateForBadge: boolean
}

/** Returns the page that opens after the back end has responded to a reading, or undefined if none does. */
export const choosePageAfterReading =
  (
    response: ReadingAnswer | undefined,
    reading: QueuedReading,
    { isTooLateForBadge }: Options,
  ): AsyncAction<ResponseModalTarget | undefined> =>
  (_dispatch, getState) => {
    const danger = getGlucoseDanger(reading)
    let page: ResponseModalTarget | undefined
    try {
      page = chooseResponse(translateResponse(getState(), response), { danger, isTooLateForBadge })
    } catch (error) {
      captureException(error)
      // The response has an unexpected format. It may have said what to do, so the app's own guidance takes its place.
      if (danger !== 'none') page = glucoseGuidance(danger)
    }
    const queue = selectQueuedBiomarkerReadings(getState())
    return page && mayOpen(page, reading, queue) ? page : undefined
  }
