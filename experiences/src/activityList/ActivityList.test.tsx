/*
 * Tests the activity list through what a patient sees and presses: texts, buttons and the radio
 * buttons of the glucose editor. Each test renders the list with `show` and then plays the
 * screen's part by passing changed properties, such as a further page or an error. The tests about
 * dates set a fake clock, since the headings depend on the current day.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ComponentProps } from 'react'
import { formatDateTitle } from './activityDates'
import { type ActivityEntry } from './ActivityEntry'
import { ActivityList } from './ActivityList'

/**
 * Returns a new object in each call, even for the same reading. The list looks up corrections by
 * the entry object, so this is how a test loads an entry anew.
 */
const glucose = (fields: Partial<ActivityEntry> = {}): ActivityEntry => ({
  name: 'Glucose',
  type: 'glucose',
  createdOn: '7:05 AM',
  unitType: 'mg/dl',
  value: '104',
  verb: 'Logged',
  readingId: 1,
  glucoseMeasurementTime: 'FASTING',
  ...fields,
})

type Props = ComponentProps<typeof ActivityList>
const list = (props: Props) => (
  <ZeltoContext theme={designTokens.base}>
    <ActivityList {...props} />
  </ZeltoContext>
)
/**
 * The returned function merges its changes into the first properties, not into those of the
 * previous update. An `error` from one update is therefore gone in the next unless it is passed
 * again.
 */
const show = (props: Props) => {
  const { rerender } = render(list(props))
  return (changed: Partial<Props>) => rerender(list({ ...props, ...changed }))
}
const segment = (name: string) => screen.getByRole('radio', { name })

test('a corrected time stays until the entry is loaded anew', async () => {
  const save = jest.fn(async () => {})
  const data = [
    { '2026-05-01': [glucose(), glucose({ readingId: undefined, glucoseMeasurementTime: undefined })] },
  ]
  const update = show({ data, onBiomarkerEditPress: save })
  fireEvent.press(
    screen.getByRole('button', { name: 'Edit Reading Type, Fasting BG 104, 7:05 AM, Friday, May 1, 2026' }),
  )
  expect(segment('Fasting')).toBeChecked()
  await act(async () => fireEvent.press(segment('After Meal')))
  expect(save).toHaveBeenCalledWith({ reading_id: 1, measurement_time: 'AFTER_MEAL' })
  expect(screen.getByText('After Meal BG')).toBeTruthy()

  // A further page leaves what stands.
  update({ data: [...data, { '2026-04-30': [glucose({ readingId: 2 })] }] })
  expect(screen.getByText('After Meal BG')).toBeTruthy()
  // The same reading id, but a new object: what was loaded now wins over the correction. The
  // editor stays open, as the next check of its radio button shows.
  update({ data: [{ '2026-05-01': [glucose({ glucoseMeasurementTime: 'BEFORE_MEAL' })] }] })
  expect(screen.getByText('Before Meal BG')).toBeTruthy()
  expect(segment('Before Meal')).toBeChecked()
})

test('a time that cannot be saved goes back', async () => {
  // `refuse` gets its real function once the list calls `save`. Until then the request hangs,
  // which lets the test look at the list in between.
  let refuse = () => {}
  const save = () => new Promise((_resolve, reject) => (refuse = () => reject(new Error('No'))))
  show({ data: [{ '2026-05-01': [glucose()] }], onBiomarkerEditPress: save, isAllActivitiesEditable: true })
  fireEvent.press(segment('After Meal'))
  expect(segment('After Meal')).toBeChecked()
  // While the save is pending, only the editor has moved on. The row still names the time that was
  // loaded.
  expect(screen.getByText('Fasting BG')).toBeTruthy()
  await act(async () => refuse())
  expect(segment('Fasting')).toBeChecked()
})

test('entries of one kind and time all have a row', () => {
  // With the same type and time and no id, only the names tell these entries apart, yet each needs
  // a key of its own.
  const log = { type: 'symptoms', readingId: undefined, originalCreatedOn: '2026-05-01 07:05:00' }
  show({
    data: [{ '2026-05-01': [glucose({ ...log, name: 'Morning' }), glucose({ ...log, name: 'Again' })] }],
  })
  expect(screen.getByText('Morning')).toBeTruthy()
  expect(screen.getByText('Again')).toBeTruthy()
})

test('the foot leads on, also after a failure', () => {
  const onLoadMore = jest.fn()
  const data = [{ '2026-05-01': [glucose()] }]
  const update = show({ data, nextLink: 'older', onLoadMore })
  fireEvent.press(screen.getByRole('button', { name: 'View More Activities' }))
  update({ nextLink: 'older', error: 'Out of order', onLoadMore })
  expect(screen.queryByRole('button', { name: 'View More Activities' })).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }))
  expect(onLoadMore).toHaveBeenCalledTimes(2)
  // The texts come in the order of the tree, so the position of the error among them tells whether
  // it stands above or below the day's heading.
  const texts = () => screen.getAllByText(/Out of order|May 1/).map(({ children }) => children.join(''))
  expect(texts().at(-1)).toBe('Out of order')
  update({ data, error: 'Out of order', isNewestMissing: true })
  expect(texts()[0]).toBe('Out of order')
  // One heading and one error: the foot doesn't repeat an error that stands above the days.
  expect(texts()).toHaveLength(2)

  update({ data: [], loading: true })
  expect(screen.getByLabelText('Loading...')).toBeTruthy()
  update({ data: [] })
  expect(screen.getByText(/^Check back after/)).toBeTruthy()
})

test('at midnight the headings and the names of the buttons move on', () => {
  // Months count from 0, so this is May 1, one minute before midnight. Advancing by 60,000 ms
  // reaches May 2 without new properties from the screen.
  jest.useFakeTimers({ now: new Date(2026, 4, 1, 23, 59) })
  show({ data: [{ '2026-05-01': [glucose()] }], onBiomarkerEditPress: async () => {} })
  expect(screen.getByText('Today')).toBeTruthy()
  act(() => jest.advanceTimersByTime(60_000))
  expect(screen.getByText('Yesterday')).toBeTruthy()
  expect(screen.getByRole('button', { name: /, Yesterday$/ })).toBeTruthy()
  jest.useRealTimers()
})

// Guards against counting a day as 24 hours. March 8 had only 23, so 24 hours before 0:05 on March
// 9 is 23:05 on March 7, and March 8 would lose its "Yesterday".
test.each([
  ['2026-03-09', 'en', 'Today'],
  ['2026-03-08', 'en', 'Yesterday'],
  ['2026-03-07', 'en', 'Saturday, Mar 7, 2026'],
  ['2026-03-07', 'es', 'Sábado, 7 de marzo de 2026'],
])('the heading of %s in %s', (day, language, title) => {
  // The day after the clocks were set forward.
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 0, 5) })
  expect(formatDateTitle(day, language)).toBe(title)
  jest.useRealTimers()
})
