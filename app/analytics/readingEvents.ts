import { FULL_DATE_TIME_STAMP } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { logClickEvent, logSubmittedEvent, type Properties } from './events'

/** How events name a kind of reading, and the screen on which it is entered. */
const KINDS = {
  ketone: { event: 'Ketone', screen: 'ketones' },
  'blood pressure': { event: 'Blood Pressure', screen: 'blood_pressure' },
  weight: { event: 'Weight', screen: 'weight' },
  symptom: { event: 'Daily Log', screen: 'daily_log' },
  glucose: { event: 'Glucose', screen: 'glucose' },
}
export type ReadingKind = keyof typeof KINDS

interface ReadingProperties extends Properties {
  duration?: number
  /** Now, if absent. */
  entry_timestamp?: Date | number
}

export const logEventBiomarkerSubmission = (
  kind: ReadingKind,
  { duration = -1, entry_timestamp = Date.now(), ...more }: ReadingProperties = {},
) =>
  logSubmittedEvent(KINDS[kind].event, {
    screen_name: KINDS[kind].screen,
    duration,
    entry_timestamp: formatDate(entry_timestamp, FULL_DATE_TIME_STAMP),
    ...more,
  })

export const logEventBiomarkerCancel = (
  kind: ReadingKind,
  { duration = -1, ...more }: ReadingProperties = {},
) => logClickEvent(`cancel ${KINDS[kind].event}`, { screen_name: KINDS[kind].screen, duration, ...more })
