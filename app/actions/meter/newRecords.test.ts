import { encryptedStorage } from '@zelto/platform/encryptedStorage'
import { storeTimezoneOffset } from './meterClock'
import { noteMeterAway } from './meterLog'
import { beginRead, keepRecords } from './newRecords'
import { reserveUnsent } from './unsentRecords'

jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const HOUR = 3600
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
  expect(await beginRead('1', 'meter', true)).toBe('new')
  const { entry } = await keepRecords('1', [next, latest, old], 'new')
  expect(entry.records).toEqual([next])
  expect(await reserveUnsent('1')).toMatchObject([{ records: [latest] }])
})

test.each([
  ['is new: the clock of the meter was set back', 'new', [old]],
  ['is old, if the meter was asked for all', 'all', []],
] as const)('what seems to be from before the last read %s', async (_name, read, added) => {
  await keepRecords('3', [latest], 'first')
  const { entry } = await keepRecords('3', [old], read)
  expect(entry.records).toEqual(added)
})

test.each([
  [
    'moves the times of its records',
    [record(time + 180 - HOUR), record(time + 60 - HOUR), record(time - HOUR), record(time - 2 * HOUR)],
  ],
  ['leaves the times of its records', [record(time + 180), next, latest, old]],
])('finds what is new, until it was forgotten, when the meter %s with its clock', async (_name, records) => {
  await keepRecords('2', [latest], 'first')
  const clock = jest.spyOn(Date, 'now').mockReturnValue((time + 120) * 1000)
  await noteMeterAway('2')
  clock.mockRestore()
  // In May the phone is 420 minutes behind UTC.
  await storeTimezoneOffset(480)
  const { entry } = await keepRecords('2', records, 'new')
  expect(entry.records).toEqual(records.slice(1, 2))
})
