/*
 * Runs findRecordTimes at a fixed noon and compares the times it returns as short strings, in
 * which a question mark means a guessed time. Each row holds the last read, the stored offset of
 * the meter's clock, the meter's times and the expected ones. The rows need a test zone that is
 * 420 minutes behind UTC on that day, because only then does the summer offset give no shift.
 */
import { findRecordTimes } from './findRecordTimes'
import { storeTimezoneOffset } from './meterClock'

const timeOf = (time: string) => Date.parse(`2026-05-01T${time}`)

/** Los Angeles is 420 minutes behind UTC in summer, and 480 in winter. */
const [SUMMER, WINTER, TOKYO] = [420, 480, -540]

// Tokyo gives a shift of 420 + 540 = 960 minutes. 23:30 is then still to come, and 07:30 is before
// the last read, so noon counts.
test.each([
  // The newest record comes first.
  ['is right', '08:00', SUMMER, ['11:00', '10:00'], ['11:00', '10:00']],
  ['is a little ahead', '08:00', SUMMER, ['12:01', '10:00'], ['12:00', '10:00']],
  ['was set back since the last read', '08:00', SUMMER, ['07:00', '06:00'], ['12:00?', '12:00?']],
  ['is ahead', '08:00', SUMMER, ['15:00', '11:00'], ['12:00?', '11:00']],
  ['was set back between two records', '08:00', SUMMER, ['08:30', '03:00'], ['08:30', '08:30?']],
  ['still has the time of winter', '08:00', WINTER, ['10:20', '09:00'], ['11:20?', '10:00?']],
  ['has the time of winter, but gives the right one', '08:00', WINTER, ['11:30'], ['11:30?']],
  ['has the time of Tokyo', '08:00', TOKYO, ['23:30'], ['12:00?']],
])(
  'when a record was measured, if the clock of the meter %s',
  async (_name, lastRead, offset, times, expected) => {
    const clock = jest.spyOn(Date, 'now').mockReturnValue(timeOf('12:00'))
    await storeTimezoneOffset(offset)
    const records = times.map(time => ({ timestamp: timeOf(time) }) as never)
    const found = await findRecordTimes(records, timeOf(lastRead))
    const format = (time: number) => new Date(time).toTimeString().slice(0, 5)
    expect(
      found.map(({ measuredAt, isTimeGuessed }) => format(measuredAt) + (isTimeGuessed ? '?' : '')),
    ).toEqual(expected)
    clock.mockRestore()
  },
)
