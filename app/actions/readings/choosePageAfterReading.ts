import { captureException } from '@zelto/platform/crashReporter'
import { GLUCOSE_VERY_LOW_THRESHOLD } from '@zelto/utils/readingThresholds'
import { type ReadingAnswer } from '@zelto/wire/readings'
import { ownGuidanceAbout, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import { modalKindOf } from '../../navigation/modalTable'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
} from '../../navigation/screenIds'
import { dangerOf, knownValueOf } from '../../readings/KnownValue'
import { glucoseHeadlineOf, type QueuedReading } from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { translateResponse } from '../../store/feedback'
import { chooseResponse } from './chooseResponse'

/** The pages of the back end that show the value that they are about. */
const PAGES_WITH_VALUE = [REFLECTION_MODAL_ID, REFLECTION_RESPONSE_MODAL_ID, BIOMETRICS_MESSAGES_MODAL_ID]

const withValue = (page: ResponseModalTarget, reading: QueuedReading): ResponseModalTarget => {
  const glucose = glucoseHeadlineOf(reading)
  if (!glucose || !PAGES_WITH_VALUE.includes(page.location)) return page
  return { ...page, passProps: { ...page.passProps, glucose } }
}

/** What to do comes before a badge, except for glucose that isn't dangerous, weight and the daily log. */
const orderFor = (reading: QueuedReading) => {
  const value = knownValueOf(reading)
  const danger = value && dangerOf(value)
  if (danger === 'low') return 'treatmentFirst'
  const isHarmless = danger === 'none' && value?.kind === 'glucose'
  const isBadgeFirst = isHarmless || ['weight-measurement', 'symptom-measurement'].includes(reading.type)
  return isBadgeFirst ? 'badgeFirst' : 'guidanceFirst'
}

interface Options {
  /** Whether the patient had to wait so long for the response that praise would be out of place. */
  isTooLateForBadge: boolean
}

/** Returns the page that follows a reading after the back end has responded to it, or undefined if there is none. */
export const choosePageAfterReading =
  (
    response: ReadingAnswer | undefined,
    reading: QueuedReading,
    { isTooLateForBadge }: Options,
  ): AsyncAction<ResponseModalTarget | undefined> =>
  (_dispatch, getState) => {
    const value = knownValueOf(reading)
    const ownGuidance = value && ownGuidanceAbout(value)
    let page: ResponseModalTarget | undefined
    try {
      page = chooseResponse(translateResponse(getState(), response), {
        order: orderFor(reading),
        ownGuidance,
        isTooLateForBadge,
      })
    } catch (error) {
      captureException(error)
      // The response has an unexpected format. It may have said what to do, so the app's own guidance takes its place.
      page = ownGuidance
    }
    // The programme may say nothing because of the patient's medicines. But such a value is dangerous for everybody.
    const isVeryLow = value?.kind === 'glucose' && value.value < GLUCOSE_VERY_LOW_THRESHOLD
    if (isVeryLow && !(page && modalKindOf(page.location).mustBeRead)) return ownGuidance
    return page && withValue(page, reading)
  }
