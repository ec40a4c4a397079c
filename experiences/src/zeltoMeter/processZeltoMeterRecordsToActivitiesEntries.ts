/*
 * Turns synced readings into the days that the activity list shows. The readings are sorted first,
 * then formatted by `toEntry` and collected in a map under their formatted date. Each day becomes
 * an object with that date as its single key.
 */
import { messages } from '@zelto/translations/messages'
import { formatReadingValue } from '@zelto/utils/biomarkers'
import { DATE_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type ActivityDay, type ActivityEntry } from '../activityList/ActivityEntry'
import { type SyncedReading } from './SyncedReading'

/**
 * Looked up by `reading_type`, so a new type of reading needs a row here.
 */
const KINDS = {
  glucose: { name: messages.glucose, unitType: 'mg/dl' },
  ketone: { name: messages.ketones, unitType: 'mmol/L' },
}

const toEntry = (reading: SyncedReading): ActivityEntry => {
  const { name, unitType } = KINDS[reading.reading_type]
  return {
    readingId: reading.id,
    name: intlFormatMessage(name),
    createdOn: formatDate(reading.occurred_on, "hh:mm aaaaa'm'"),
    unitType,
    value: String(formatReadingValue(reading.value, reading.reading_type)),
    type: reading.reading_type,
    verb: intlFormatMessage(messages.syncedResult),
    glucoseMeasurementTime: reading.glucose_measurement_time,
  }
}

/** The readings by day, the latest first. */
export const processZeltoMeterRecordsToActivitiesEntries = (readings: SyncedReading[]): ActivityDay[] => {
  const days = new Map<string, ActivityEntry[]>()
  // Sorts a copy, because `sort` changes its array and the caller's may be frozen.
  for (const reading of [...readings].sort((a, b) => b.occurred_on - a.occurred_on)) {
    const day = formatDate(reading.occurred_on, DATE_FORMAT)
    days.set(day, [...(days.get(day) ?? []), toEntry(reading)])
  }
  // A `Map` keeps the order of insertion, so the days stay sorted too. No readings give an empty
  // array.
  return [...days].map(([day, entries]) => ({ [day]: entries }))
}
