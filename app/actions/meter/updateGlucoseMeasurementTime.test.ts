/*
 * Checks the order in which corrections of measurement times reach a faked back end. Each request
 * is recorded on arrival and stays unanswered until the test calls its entry in `answers`, which
 * shows what is sent meanwhile and what waits.
 */
import { HISTORY_SCREEN_ID } from '../../navigation/screenIds'
import { answerWith } from '../../testing/answers'
import { settle } from '../../testing/settle'
import { testStore } from '../../testing/testStore'
import { updateGlucoseMeasurementTime } from './updateGlucoseMeasurementTime'

test('a correction waits for an earlier one of the same reading, but for no other', async () => {
  const { dispatch } = testStore()
  const sent: unknown[] = []
  const answers: (() => void)[] = []
  answerWith({
    'PUT /api/v2/glucose': ({ body }: RequestInit) => {
      sent.push(JSON.parse(String(body)))
      return new Promise<object>(resolve => answers.push(() => resolve({})))
    },
  })
  const first = { reading_id: 1, measurement_time: 'BEFORE_MEAL' } as const
  const second = { reading_id: 1, measurement_time: 'AFTER_MEAL' } as const
  const other = { reading_id: 2, measurement_time: 'FASTING' } as const
  const saved = Promise.all(
    [first, second, other].map(update => dispatch(updateGlucoseMeasurementTime(update, HISTORY_SCREEN_ID))),
  )
  await settle()
  expect(sent).toEqual([first, other])
  // Answers `first`, which lets `second` go out, as both are for reading 1.
  answers[0]!()
  await settle()
  expect(sent).toEqual([first, other, second])
  // Calling the first answer again does nothing, since a promise resolves only once.
  for (const answer of answers) answer()
  await saved
})
