import { messages } from '@zelto/translations/messages'
import { STATUS_URL } from '../insurance/codeSystems'

/** Milliseconds from one question for the insurer's answer to the next, and from the first to the last. */
export const DEFAULT_INTERVAL = 6000
export const TIMEOUT = 30_000

export const ELIGIBILTY_STATUS_URI = STATUS_URL
export const ELIGIBLE = 'Eligible'

export const COVERAGE_ENDPOINT = '/coverage'
export const COVERAGES_ENDPOINT = '/coverages'
export const ROVIVI_HISTORY_ENDPOINT = '/applicant_tasks/rovivi_history'
export const DOCUMENT_REFERENCE_ENDPOINT = '/document_reference'

/** The use of a legal name. */
export const OFFICIAL_USE = 'OFFICIAL'

export const TOAST_MESSAGES = { uploadImage: messages.issueUploadingCard }

// Where the portal shows the check.
export const FINAL_STEPS_LOCATION = 'finalSteps'
export const STAND_ALONE_LOCATION = 'standAlone'
export const HH_APPLICATION_LOCATION = 'hhApplication'
export const BI_APPLICATION_LOCATION = 'biApplication'

export type Location =
  | typeof FINAL_STEPS_LOCATION
  | typeof STAND_ALONE_LOCATION
  | typeof HH_APPLICATION_LOCATION
  | typeof BI_APPLICATION_LOCATION
