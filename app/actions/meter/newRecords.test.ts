/*
 * Runs reads through `storeNewRecords` and checks which records it hands back as new and which
 * stay stored as unsent. Most tests store a baseline first, then pass in a later read, newest
 * record first. The logs share one storage, so each test has its own owner number. The time zone
 * offset belongs to no owner, so the test that changes it comes last: set earlier, it would let
 * `old` pass for `latest`.
 */
import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { storeTimezoneOffset } from './meterClock'
import { type MeterLog } from './meterLog'
import { updateLogAfterUnpairing } from './meterLogEvents'
import { parseRawRecords } from './meterReadings'
import { storeNewRecords } from './newRecords'
import { beginRead } from './readMode'
import { reserveUnsentBatches } from './unsentBatches'

jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const HOUR = 3600
/**
 * `timestamp` is in seconds. The last newest record is recognized by time and value together, so
 * with equal values the time alone decides.
 */
const record = (timestamp: number, value = 104) => ({
  sampleCode: 0,
  timestamp,
  prandialCode: 0,
  value: { value, initialUnitCode: 0, isInfinity: false },
})
const time = Date.parse('2026-05-01T08:00') / 1000
const [old, latest, next] = [record(time - HOUR), record(time), record(time + 60)]

test('goes on from what earlier versions have kept', async () => {
  await encryptedStorage.setItem('offlineBiomarkerSync1', JSON.stringify([latest]))
  await encryptedStorage.setItem('latestReadingSynced1', JSON.stringify(latest))
  expect(await beginRead('1', 'meter', 'laterSync')).toBe('new')
  const { batch } = await storeNewRecords('1', [next, latest, old], 'new')
  expect(batch.records).toEqual([next])
  // `next` is missing here because its batch is already reserved for the caller of
  // `storeNewRecords`.
  expect(await reserveUnsentBatches('1')).toMatchObject([{ records: [latest] }])
})

// In both cases `latest` is not among the records. Mode `new` then takes everything, while `all`
// takes only what is later than `latest`, and `old` is an hour earlier.
test.each([
  ['is new: the clock of the meter was set back', 'new', [old]],
  ['is old, if the meter was asked for all', 'all', []],
] as const)('what seems to be from before the last read %s', async (_name, read, added) => {
  await storeNewRecords('3', [latest], 'baseline')
  const { batch } = await storeNewRecords('3', [old], read)
  expect(batch.records).toEqual(added)
})

test('what the clock of a meter puts into the future counts as measured now, and is found by the next read', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue((time + 60) * 1000)
  await storeNewRecords('4', [old], 'baseline')
  const ahead = [record(time + 3 * HOUR, 48), record(time + 2 * HOUR, 112), latest]
  const { batch } = await storeNewRecords('4', ahead, 'new')
  expect(
    parseRawRecords(batch.records).map(({ value, occurred_on }) => [value, occurred_on / 1000 - time]),
  ).toEqual([
    [48, 60],
    [112, 59],
    [104, 0],
  ])
  // The log keeps the meter's own time for the newest record, three hours ahead, so it is found at
  // position 0 and nothing before it is new. With the corrected time it wouldn't be found.
  expect((await storeNewRecords('4', ahead, 'all')).batch.records).toEqual([])
  clock.mockRestore()
})

test('a phone that is full loses no records, and stores them as soon as it has room', async () => {
  await storeNewRecords('5', [old], 'baseline')
  const noRoom = jest.spyOn(encryptedStorage, 'setItem').mockRejectedValue(new Error('No room'))
  await storeNewRecords('5', [latest], 'new')
  noRoom.mockRestore()
  const last = record(time + 120)
  // The meter gives each record as new only once.
  for (const added of [next, last]) await storeNewRecords('5', [added], 'new')
  const { unsent }: MeterLog = JSON.parse((await encryptedStorage.getItem('offlineBiomarkerSync5'))!)
  expect(unsent.flatMap(({ records }) => records)).toEqual([latest, next, last])
})

test.each([
  [
    'moves the times of its records',
    [record(time + 180 - HOUR), record(time + 60 - HOUR), record(time - HOUR), record(time - 2 * HOUR)],
  ],
  ['leaves the times of its records', [record(time + 180), next, latest, old]],
])('finds what is new, until it was forgotten, when the meter %s with its clock', async (_name, records) => {
  await storeNewRecords('2', [latest], 'baseline')
  const clock = jest.spyOn(Date, 'now').mockReturnValue((time + 120) * 1000)
  await updateLogAfterUnpairing('2')
  clock.mockRestore()
  // In May the phone is 420 minutes behind UTC.
  await storeTimezoneOffset(480)
  // 480 against 420 minutes lets `latest` come back an hour earlier. Two records precede it in
  // either list. With the shift taken off, they were measured at 60 and 180 seconds after `time`,
  // and the unpairing at 120 excludes the second.
  const { batch } = await storeNewRecords('2', records, 'new')
  expect(batch.records).toEqual(records.slice(1, 2))
})
