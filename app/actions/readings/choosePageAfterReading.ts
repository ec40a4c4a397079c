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

/**
 * Whether a page may open after a reading. After dangerous glucose it sometimes may not, because the response can come late: by
 * then the app may have shown its own guidance (`hasGuidance`), or the patient may have entered another value, which makes
 * guidance for this one harmful (`isOutdated`).
 *
 * | glucose     | these pages don't open                                           |
 * | ----------- | ---------------------------------------------------------------- |
 * | low or high | the app's own guidance, if it was already shown for this reading |
 * | low         | any, if the reading was entered more than a day ago              |
 * | low         | harmful guidance, if the app has already shown its own           |
 * | high        | harmful guidance, and questions                                  |
 * | high        | the app's own guidance, if glucose was low after this reading    |
 *
 * If the app hasn't shown its own guidance for a low value, even harmful guidance opens: nobody may miss what to do.
 */
const mayOpen = ({ location }: ResponseModalTarget, reading: QueuedReading, queue: QueuedReading[]) => {
  const isOwnGuidance = location === GLUCOSE_GUIDANCE_MODAL_ID
  if (isOwnGuidance && reading.hasGuidance) return false

  const isHarmful = !!reading.isOutdated && !!modalKindOf(location).mustBeRead
  switch (getGlucoseDanger(reading)) {
    case 'none':
      return true
    case 'low': {
      // "Have 4 glucose tabs" would seem to be about today.
      if (isOverADayAgo(enteredAt(reading))) return false
      // A question about a low value has no guidance in it. Only the response to the patient's answer says what to do.
      const isQuestion = location === REFLECTION_MODAL_ID
      return isQuestion || !isHarmful || !reading.hasGuidance
    }
    case 'high':
      // The app has a single modal for its own guidance. There this page would replace the guidance for the low value.
      return !isHarmful && !(isOwnGuidance && isFollowedByLow(reading, queue))
  }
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
