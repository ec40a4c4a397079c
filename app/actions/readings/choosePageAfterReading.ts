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
 * Whether a page about the reading may still open. Since the reading was entered, the app may have shown its own guidance
 * (`hasGuidance`), and a later reading may have made guidance about this one harmful (`isOutdated`):
 *
 * | page                                      | opens                                                                |
 * | ----------------------------------------- | -------------------------------------------------------------------- |
 * | any for low glucose, more than a day late | never: "Have 4 glucose tabs" would seem to be about today            |
 * | the app's own guidance                    | only if it hasn't been shown                                         |
 * | guidance for high glucose                 | unless it is outdated                                                |
 * | the question about low glucose            | always, since only the response to its answer says what to do        |
 * | other guidance for low glucose            | unless it is outdated and the app has already shown its own guidance |
 * | all others                                | always                                                               |
 */
const mayStillOpen = ({ location }: ResponseModalTarget, reading: QueuedReading) => {
  const { hasGuidance, isOutdated } = reading
  const isLow = getGlucoseDanger(reading) === 'low'
  if (isLow && isOverADayAgo(enteredAt(reading))) return false
  if (location === GLUCOSE_GUIDANCE_MODAL_ID && hasGuidance) return false

  const isHarmful = isOutdated && modalKindOf(location).mustBeRead
  if (!isHarmful) return true
  return isLow && (location === REFLECTION_MODAL_ID || !hasGuidance)
}

/**
 * Returns the page that opens after the back end has responded to a reading, or undefined if none does. `isLate` says that the
 * patient had to wait for the response, so that it is too late for a badge.
 */
export const choosePageAfterReading =
  (
    response: ReadingAnswer | undefined,
    reading: QueuedReading,
    { isLate }: { isLate: boolean },
  ): AsyncAction<ResponseModalTarget | undefined> =>
  (_dispatch, getState) => {
    const danger = getGlucoseDanger(reading)
    let page: ResponseModalTarget | undefined
    try {
      page = chooseResponse(translateResponse(getState(), response), { danger, isLate })
    } catch (error) {
      captureException(error)
      // The response has an unexpected format. It may have said what to do, so the app's own guidance takes its place.
      if (danger !== 'none') page = glucoseGuidance(danger)
    }
    if (!page || !mayStillOpen(page, reading)) return undefined

    // The app shows its own guidance in a single modal. So guidance for this high value would replace that for a later low one.
    const wouldReplaceLowGuidance =
      danger === 'high' &&
      page.location === GLUCOSE_GUIDANCE_MODAL_ID &&
      isFollowedByLow(reading, selectQueuedBiomarkerReadings(getState()))
    return wouldReplaceLowGuidance ? undefined : page
  }
