/*
 * Tests the note field as part of the whole Today page, from typing to the request, the draft, the
 * toast and the history. `show` opens the page with a given answer to the mutation, and can be
 * called again after an unmount to see which draft was kept. Several tests hold an answer back, to
 * act while a save or a look into the history is still running.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { noop } from '@zelto/utils/noop'
import { ZeltoLaunchDarklyClient } from '../../../flags/flagClient'
import { NavigationRouter } from '../../../navigation/router'
import { HISTORY_SCREEN_ID } from '../../../navigation/screenIds'
import { loadActivityRequest, loadActivitySuccess } from '../../../store/creators/activity'
import { logoutRequest } from '../../../store/creators/auth'
import { selectActivityShouldUpdate } from '../../../store/slices/activity'
import { selectAlertErrors } from '../../../store/slices/alerts'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import TodayScreen from '../TodayScreen'

jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: () => 0 }))

const show = async (answer: unknown, history?: unknown) => {
  jest
    .spyOn(ZeltoLaunchDarklyClient, 'getBooleanFlagWithReason')
    .mockImplementation(async key => key === 'personal-notes-feature')
  const { store, requests } = renderScreen(<TodayScreen componentId="/today" />, {
    state: { user: { ...initialUserState, userId: 1 } },
    answers: {
      'GET /flags': {},
      'GET /goal': {},
      'GET /api/v2/tasks': { tasks: [] },
      'GET /api/v2/actions/biomarkers': { patient_actions: [] },
      'POST /graphql': answer,
      'GET /api/v1/history': history,
    },
  })
  const field = await screen.findByPlaceholderText('Add a note')
  // Starts with an activity list that has just been loaded. `selectActivityShouldUpdate` then
  // tells whether a save made it stale: true after a success, false after a failure.
  store.dispatch(loadActivityRequest(true))
  store.dispatch(loadActivitySuccess([], null))
  const save = () => act(async () => fireEvent.press(screen.getByText('Save to History')))
  const sentNotes = () =>
    requests.mock.calls
      .filter(([url]) => String(url).endsWith('/graphql'))
      .map(([, init]) => JSON.parse(String(init!.body)).variables.note)
  return { store, field, save, sentNotes }
}

test('a note is saved once, and what is typed meanwhile stays', async () => {
  // Becomes the `resolve` of the request once that is sent, so it must not be called before
  // `save`.
  let answer: (body: unknown) => void = noop
  const { store, field, save, sentNotes } = await show(() => new Promise(resolve => (answer = resolve)))
  expect(screen.queryByText('Save to History')).toBeNull()
  fireEvent.changeText(field, 'Two eggs')
  await save()
  await save()
  fireEvent.changeText(field, 'Two eggs Tea')
  // Only the saved text leaves the field: of "Two eggs Tea", "Tea" remains. The second press
  // during the save sent nothing.
  await act(async () => answer({ data: { createPersonalNote: { personalNote: null } } }))
  expect(sentNotes()).toEqual(['Two eggs'])
  expect(field).toHaveDisplayValue('Tea')
  expect(selectActivityShouldUpdate(store.getState())).toBe(true)

  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
  fireEvent.press(screen.getByText('View note'))
  expect(navigate.mock.lastCall![0]).toMatchObject({
    id: HISTORY_SCREEN_ID,
    passProps: { pageSwitch: { segment: 'daily' } },
  })
  expect(screen.queryByText('Note saved')).toBeNull()
})

test.each([
  ['is refused', { errors: [{ message: 'No' }], data: null }],
  ['does not arrive', new TypeError('Network request failed')],
])('a note that %s stays, also when Today opens anew, and an alert says so', async (_name, answer) => {
  const { store, field, save } = await show(answer)
  // Exactly at the limit, the hint already shows, but the note can still be sent: the alert below
  // comes from that attempt.
  const note = 'x'.repeat(300)
  fireEvent.changeText(field, note)
  expect(screen.getByText('Note can be 300 characters at most')).toBeTruthy()
  await save()
  expect(field).toHaveDisplayValue(note)
  expect(selectAlertErrors(store.getState())).toHaveLength(1)
  expect(screen.queryByText('Note saved')).toBeNull()
  expect(selectActivityShouldUpdate(store.getState())).toBe(false)
  screen.unmount()
  expect((await show(answer)).field).toHaveDisplayValue(note)
})

// The numbers are the milliseconds from the look into the history to the time of its entry, and
// how often the note is sent in two saves. An entry from now proves that the first try arrived, so
// the second save sends nothing. One from an hour ago, or without a time, proves nothing.
test.each([
  ['is in the history after all', 0, 1],
  ['was written once before', -3_600_000, 2],
  ['may be in a history that cannot be read', undefined, 2],
  ['is in the history, but was written anew since', 0, 2, true],
])('a note without an answer that %s', async (_name, sinceTry, timesSent, isRewritten = false) => {
  const answers = [new TypeError('Network request failed'), { data: { createPersonalNote: {} } }]
  const history = () => {
    const time = sinceTry === undefined ? undefined : new Date(Date.now() + sinceTry).toISOString()
    // Turns "2024-01-02T03:04:05.678Z" into "2024-01-02 03:04:05 GMT+0000". Without its
    // milliseconds, the entry can seem slightly older than the try it stems from.
    const occurred_on = time?.replace(/T(.+)\..+/, ' $1 GMT+0000')
    return { data: [{ today: [{ activity_type_id: 'personal_note', value: 'Tea', occurred_on }] }] }
  }
  const { field, save, sentNotes } = await show(() => answers.shift(), history)
  fireEvent.changeText(field, 'Tea')
  await save()
  expect(field).toHaveDisplayValue('Tea')
  // Any edit makes the page forget the unconfirmed note, even if the text ends up the same, so
  // "Tea" is sent as a second note.
  if (isRewritten) for (const text of ['', 'Tea']) fireEvent.changeText(field, text)
  await save()
  expect(field).toHaveDisplayValue('')
  expect(sentNotes()).toHaveLength(timesSent)
})

test.each([
  ['the saved text', 'Two eggs', ''],
  ['a newer text', 'Two eggs and toast', 'Two eggs and toast'],
])('a save that ends after Today has opened anew, with %s in the field', async (_name, text, draft) => {
  let answer: (body: unknown) => void = noop
  const { field, save } = await show(() => new Promise(resolve => (answer = resolve)))
  fireEvent.changeText(field, 'Two eggs')
  await save()
  screen.unmount()
  fireEvent.changeText((await show({})).field, text)
  // The first page's save ends while the second page is open. It deletes the draft only if that
  // still equals the saved text.
  await act(async () => answer({ data: { createPersonalNote: { personalNote: null } } }))
  screen.unmount()
  expect((await show({})).field).toHaveDisplayValue(draft)
})

test('a note that is sent again after midnight is also looked for on the day before', async () => {
  const { field, save } = await show(new TypeError('Network request failed'))
  fireEvent.changeText(field, 'Tea')
  await save()
  const tomorrow = Date.now() + 24 * 3_600_000
  const clock = jest.spyOn(Date, 'now').mockReturnValue(tomorrow)
  await save()
  clock.mockRestore()
  const urls = jest.mocked(fetch).mock.calls.map(([url]) => String(url))
  // URLs that don't match add nothing to the list. If the history was never asked for, `days` is
  // undefined and the comparison below fails on `NaN`.
  const days = urls.flatMap(url => /history\?limit=(\d+)$/.exec(url)?.[1] ?? []).at(-1)
  expect(Number(days)).toBeGreaterThan(1)
})

test('a note of somebody who logs out meanwhile is not sent for the next person', async () => {
  let answer: (body: unknown) => void = noop
  const { store, field, save, sentNotes } = await show(
    new TypeError('Network request failed'),
    () => new Promise(resolve => (answer = resolve)),
  )
  fireEvent.changeText(field, 'Toast')
  await save()
  await save()
  // The second save is still waiting for the history here. The empty answer that follows would
  // normally have the note sent again, but after the logout it must not be.
  await act(async () => void store.dispatch(logoutRequest()))
  await act(async () => answer({ data: [] }))
  expect(sentNotes()).toEqual(['Toast'])
})
