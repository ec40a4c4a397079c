/*
 * Checks how raw records of the meter and answers of the back end become readings, and when a
 * reminder to sync is due. The records are built by `record`, whose defaults let each test name
 * only what matters to it. Clock times are written without a zone, so they are local, just as the
 * code under test reads the hour.
 */
import { type RawMeterRecord } from '@zelto/platform/bloodMeter'
import { setReportSink } from '@zelto/platform/crashReporter'
import { parseBiomarkersApiResponse, parseRawRecords } from './meterReadings'
import { determineIfReminderShouldBeDisplayed, getReminderThresholdHours } from './syncReminder'

/** With the codes of iOS. */
const [MG, MMOL, UNKNOWN] = [0, 1, -1]
/**
 * Gives the timestamp in seconds, as iPhones do, so `parseReadingTime` has to multiply it by 1000.
 */
const record = (
  sampleCode: number,
  value: number,
  initialUnitCode = UNKNOWN,
  time = '08:00',
): RawMeterRecord => ({
  sampleCode,
  timestamp: Date.parse(`2026-05-01T${time}`) / 1000,
  prandialCode: -1,
  value: { value, initialUnitCode, isInfinity: false },
})

/** As the meter gives a reading that it shows as "HI". */
const tooHigh = (sampleCode: number): RawMeterRecord => ({
  ...record(sampleCode, 0),
  value: { value: 0, initialUnitCode: MG, isInfinity: true },
})

test('glucose is sent in whole mg/dL, and what is no reading is left out and reported', () => {
  const report = jest.fn()
  setReportSink(report)
  const [GLUCOSE, KETONE, KETONE_CONTROL, GKI, HEMATOCRIT, NEW_KIND] = [0, 4, 6, 8, 10, 99]
  const readings = parseRawRecords([
    record(GLUCOSE, 104, MG),
    record(GLUCOSE, 5.6, MMOL),
    record(GLUCOSE, 150),
    ...[GKI, HEMATOCRIT, NEW_KIND].map(code => record(code, 3)),
    record(KETONE, 1.2, MMOL),
    record(KETONE_CONTROL, 2),
    tooHigh(GLUCOSE),
    tooHigh(KETONE),
  ])
  // The order is that of the records, without the three that are no readings. 5.6 mmol/L becomes
  // 101 mg/dL, while 150 without a known unit and ketones in mmol/L stay as they are. The values
  // that are too high come as 0 and get the upper limits, 600 and 9.
  expect(readings.map(({ reading_type, value }) => `${reading_type} ${value}`)).toEqual([
    'glucose 104',
    'glucose 101',
    'glucose 150',
    'ketone 1.2',
    'ketone 2',
    'glucose 600',
    'ketone 9',
  ])
  expect(readings[0]!.occurred_on).toBe(Date.parse('2026-05-01T08:00'))
  // Three records are left out, but their codes go into a single report.
  expect(report).toHaveBeenCalledTimes(1)
})

// The times lie at the edges of each range. Only the hour counts, so 11:59 is still hour 11 and
// FASTING, and 01:59 is hour 1, which falls through to AFTER_MEAL.
test.each([
  ['FASTING', ['02:00', '11:59']],
  ['BEFORE_MEAL', ['12:00', '13:59', '17:00', '18:59']],
  ['AFTER_MEAL', ['01:59', '14:00', '16:59', '19:00', '23:59']],
])('glucose counts as %s by the hour', (measurementTime, times) => {
  const readings = parseRawRecords(times.map(time => record(0, 104, MG, time)))
  expect(readings.map(({ glucose_measurement_time }) => glucose_measurement_time)).toEqual(
    times.map(() => measurementTime),
  )
})

test('the time of a meter whose clock began anew in 2000 is the same on iPhones and Android', () => {
  const time = Date.parse('2000-01-01T08:00')
  // In seconds the time is about 9.5e8, below `MAX_SECONDS`, and is multiplied. In milliseconds it
  // is about 9.5e11, above it, and stays.
  const readings = parseRawRecords([time / 1000, time].map(timestamp => ({ ...record(0, 104), timestamp })))
  expect(readings.map(({ occurred_on }) => occurred_on)).toEqual([time, time])
})

test('a record that the back end returns as null takes no other one away', () => {
  const record = { id: 1, key: 'blood_glucose_before_meal', value: 62, occurred_on: '2026-05-01T08:00:00Z' }
  // The null within the list is dropped by itself, and the null in place of a list counts as an
  // empty one.
  const readings = parseBiomarkersApiResponse({
    glucose_records: [null, record],
    ketone_records: null,
  } as never)
  expect(readings).toMatchObject([{ id: 1, value: 62, glucose_measurement_time: 'BEFORE_MEAL' }])
})

test('a reminder is due some time after the last sync, and after the last reminder', () => {
  jest.useFakeTimers({ now: new Date('2026-05-03T00:00:00Z') })
  const hours = getReminderThresholdHours([{ cadence: 'week' }, { cadence: 'day' }])
  const isDue = (lastSync: string, lastReminder = '') =>
    determineIfReminderShouldBeDisplayed(hours, lastSync, lastReminder)
  // From `long` to the faked time it is exactly 37 hours, and from `short` one second less, so the
  // two lie on either side of the threshold.
  const [long, short] = ['2026-05-01T11:00:00Z', '2026-05-01T11:00:01Z']
  // Without any sync no reminder is due, while an empty last reminder holds nothing back.
  expect([isDue(long), isDue(short), isDue(''), isDue(long, long), isDue(long, short)]).toEqual([
    true,
    false,
    false,
    true,
    false,
  ])
  expect(getReminderThresholdHours([])).toBe(168)
  jest.useRealTimers()
})
