import { type Biomarker } from '@zelto/experiences/biomarkers/biomarkerKind'
import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { BIOMARKERS } from '../readings/biomarkers'
import { logClickEvent, logSubmittedEvent, type Properties } from './events'

/** How events name the screen on which the reading is entered. */
const screenOf = (kind: Biomarker) => BIOMARKERS[kind].formId.slice(1)

interface ReadingProperties extends Properties {
  duration?: number
  /** Now, if absent. */
  entry_timestamp?: Date | number
}

export const logEventBiomarkerSubmission = (
  kind: Biomarker,
  { duration = -1, entry_timestamp = Date.now(), ...more }: ReadingProperties = {},
) =>
  logSubmittedEvent(BIOMARKERS[kind].eventName, {
    screen_name: screenOf(kind),
    duration,
    entry_timestamp: formatDate(entry_timestamp, FULL_DATE_TIME_STAMP),
    ...more,
  })

export const logEventBiomarkerCancel = (
  kind: Biomarker,
  { duration = -1, ...more }: ReadingProperties = {},
) => logClickEvent(`cancel ${BIOMARKERS[kind].eventName}`, { screen_name: screenOf(kind), duration, ...more })
