import { captureException } from '@zelto/platform/crashReporter'
import { type ReadingAnswer } from '@zelto/wire/readings'
import { glucoseGuidance, type ResponseModalTarget } from '../../navigation/biomarkerModals'
import {
  BIOMETRICS_MESSAGES_MODAL_ID,
  REFLECTION_MODAL_ID,
  REFLECTION_RESPONSE_MODAL_ID,
} from '../../navigation/screenIds'
import {
  getGlucoseDanger,
  glucoseHeadlineOf,
  glucoseValueOf,
  type QueuedReading,
} from '../../readings/QueuedReading'
import { type AsyncAction } from '../../store/actions'
import { translateResponse } from '../../store/feedback'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { chooseResponse } from './chooseResponse'
import { mayOpenAfterReading } from './mayOpenAfterReading'

/** The pages of the back end that show the value that they are about. */
const PAGES_WITH_VALUE = [REFLECTION_MODAL_ID, REFLECTION_RESPONSE_MODAL_ID, BIOMETRICS_MESSAGES_MODAL_ID]

const withValue = (page: ResponseModalTarget, reading: QueuedReading): ResponseModalTarget => {
  const glucose = glucoseHeadlineOf(reading)
  if (!glucose || !PAGES_WITH_VALUE.includes(page.location)) return page
  return { ...page, passProps: { ...page.passProps, glucose } }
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
    const ownGuidance = danger === 'none' ? undefined : glucoseGuidance(danger, [glucoseValueOf(reading)])
    let page: ResponseModalTarget | undefined
    try {
      page = chooseResponse(translateResponse(getState(), response), {
        danger,
        ownGuidance,
        isTooLateForBadge,
      })
    } catch (error) {
      captureException(error)
      // The response has an unexpected format. It may have said what to do, so the app's own guidance takes its place.
      page = ownGuidance
    }
    const queue = selectQueuedBiomarkerReadings(getState())
    return page && mayOpenAfterReading(page, reading, queue) ? withValue(page, reading) : undefined
  }
