/*
 * Types into the glucose form, presses its buttons and checks what comes out: the queued readings
 * and errors in the store, and the calls of the dialog, analytics and marketing functions, which
 * are spied on. Most tests draw the form by itself with `renderScreen`; the last ones open it as a
 * modal in the shell, because they are about several forms on top of each other. Drafts outlive a
 * store, so the tests that depend on them use user ids of their own. A test that sets the clock
 * also gives the real one back at its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import * as analytics from '@zelto/platform/analytics'
import * as dialogs from '@zelto/platform/dialogs'
import { marketing } from '@zelto/platform/marketing'
import { openModalIds, registerComponents, setRoot } from '@zelto/platform/navigation'
import { goBack } from '@zelto/platform/navigation/goBack'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { View } from 'react-native'
import { dismissAddGlucoseModal, navigateToAddGlucoseModal } from '../../../navigation/modals'
import { ADD_GLUCOSE_ID, ADD_GLUCOSE_NAME, TODAY_SCREEN_NAME } from '../../../navigation/screenIds'
import { type QueuedReading } from '../../../readings/QueuedReading'
import { within } from '../../../registration/within'
import { getDraft } from '../../../storage/drafts'
import { backgroundApp, foregroundApp } from '../../../store/creators/appState'
import { logoutRequest } from '../../../store/creators/auth'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import { TestSession } from '../../../testing/TestSession'
import { testStore } from '../../../testing/testStore'
import AddGlucose, { BRAZE_BIOMARKER_LOGGED } from './AddGlucose'

/** The time of the reading and its types each have one of these labels. */
const mockDrawLabel = jest.fn()
// Jest moves this call above the imports, and lets the factory use `mockDrawLabel` because its
// name begins with "mock". The counter is read when a label is drawn, and by then it has its
// value.
jest.mock('../../../components/text/FormLabel', () => {
  const { default: FormLabel } = jest.requireActual('../../../components/text/FormLabel')
  const CountedLabel = (props: object) => {
    mockDrawLabel()
    return <FormLabel {...props} />
  }
  return { __esModule: true, default: CountedLabel }
})

const alert = jest.spyOn(dialogs, 'alert')
const logEvent = jest.spyOn(analytics, 'logEvent')
const logCustomEvent = jest.spyOn(marketing, 'logCustomEvent')
// This forgets the calls but keeps the implementations, so the answers of an earlier `answerWith`
// stay in place until the next one.
beforeEach(() => jest.clearAllMocks())

const field = () => screen.getByLabelText('Blood Glucose input')
/**
 * The asynchronous `act` lets the promises behind a button settle, such as a confirmation followed
 * by the submission, before the test looks at the result.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByText(name)))
/** Presses the buttons with these names in the dialogs that open one after the other. */
const answerWith = (...names: string[]) =>
  alert.mockImplementation((_title, _text, buttons) => {
    // The name is taken before the button is pressed, because pressing may open the next dialog
    // within this same call, as "No" does. A name that no button has throws, so an unexpected
    // dialog doesn't pass unnoticed.
    const name = names.shift()
    buttons!.find(({ text }) => text === name)!.onPress?.()
  })

test('a value in mmol/L can be typed, and is refused with the number to type instead', async () => {
  const { store } = renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} measurementTime="BEFORE_MEAL" />)
  expect(field()).toHaveProp('keyboardType', 'decimal-pad')
  // Phones that are set to Spanish may have a comma in place of the point.
  fireEvent.changeText(field(), '22,4 mmol')
  // The letters and the space are dropped, and the comma becomes a point.
  expect(field()).toHaveProp('value', '22.4')
  await press('Save')
  // 22.4 isn't below 20, so nobody is asked to confirm it. The refusal comes from the submission
  // and reaches the store as an error: 22.4 times 18 is 403.2, hence the 403.
  expect(alert).not.toHaveBeenCalled()
  expect(store.getState().alerts.errors).toEqual([
    "Please don't round. If your meter shows 22.4 mmol/L, enter 403 mg/dl.",
  ])
  expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])
})

test('screen readers say with the field its unit, and what to type for HI and LO', () => {
  renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} />)
  const texts = ['mg/dl', /'HI' enter 600.*'LO' enter 10/].map(text => screen.getByText(text))
  // Both expectations take the texts from the screen, so hint and description have to follow what
  // is drawn there, with the unit before the note.
  expect(field()).toHaveProp('accessibilityHint', texts.map(({ props }) => props.children).join(', '))
  expect(field()).toHaveProp('aria-describedby', texts.map(({ props }) => props.nativeID).join(' '))
})

test('a digit draws only its own field', async () => {
  renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} />)
  await press('After meal')
  mockDrawLabel.mockClear()
  for (const text of ['9', '96']) fireEvent.changeText(field(), text)
  // Typing changes the entries and draws the form again. The labels are spared because `change`,
  // and with it the callbacks for date and type, stays the same function.
  expect(mockDrawLabel).not.toHaveBeenCalled()
  await press('Fasting')
  // A new type has to draw something, which proves that the counter works. A second call would
  // mean that the label of the time was drawn along with it.
  expect(mockDrawLabel).toHaveBeenCalledTimes(1)
})

test('a low value is sent once it was confirmed, and the events tell of each attempt', async () => {
  const origin = { origin: 'add_menu_item_glucose_measurement', origin_parent: 'today' }
  const { store } = renderScreen(
    <AddGlucose componentId={ADD_GLUCOSE_ID} measurementTime="AT_NOON" {...origin} />,
  )
  for (const text of ['10.', '15']) {
    fireEvent.changeText(field(), text)
    // "No" leads to a second dialog with the button "Got it!", and then the form gives up before
    // it submits. Two texts with two dialogs each make the four calls expected below.
    answerWith('No', 'Got it!')
    await press('Save')
  }
  expect(alert).toHaveBeenCalledTimes(4)
  expect(store.getState().alerts.errors).toEqual([])

  fireEvent.changeText(field(), '5')
  // The first "Yes" confirms the 5, which is then refused as too low. The second one is left for
  // the 15 further down, so `answerWith` isn't called again.
  answerWith('Yes', 'Yes')
  await press('Save')
  expect(store.getState().alerts.errors).toEqual(['Please enter a valid blood glucose reading.'])
  fireEvent.changeText(field(), '15')
  await press('After meal')
  await press('Save')
  expect(selectQueuedBiomarkerReadings(store.getState())).toMatchObject([
    { payload: { glucose: '15', measurement_time: 'AFTER_MEAL' } },
  ])

  const common = { screen_name: ADD_GLUCOSE_ID, screen_path: ADD_GLUCOSE_ID, duration: -1 }
  const submitted = { ...common, entry_timestamp: expect.any(String) }
  // The two attempts that ended with "No" are missing here, because the event is logged after a
  // submission. The failed one has an empty type: "AT_NOON" is not among the known types, so the
  // form opened with none.
  expect(logEvent.mock.calls).toEqual([
    ['Viewed TestedScreen', origin],
    ['Submitted Glucose', { ...submitted, status: 'fail', glucose_type: '' }],
    ['Submitted Glucose', { ...submitted, status: 'success', glucose_type: 'AFTER_MEAL' }],
  ])
})

// The values lie on both sides of the two borders: 70 and 400 are the outermost ones that count as
// harmless, while 69 and 401 bring guidance.
test.each([
  ['69', []],
  ['70', [[BRAZE_BIOMARKER_LOGGED]]],
  ['400', [[BRAZE_BIOMARKER_LOGGED]]],
  ['401', []],
])('a message of the marketing service never covers guidance: of %s it hears %j', async (value, events) => {
  renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} measurementTime="BEFORE_MEAL" />)
  fireEvent.changeText(field(), value)
  await press('Save')
  // The dangerous values are queued as well. Without this check, a refused reading would also
  // explain why the marketing service hears nothing.
  expect(logEvent).toHaveBeenLastCalledWith(
    'Submitted Glucose',
    expect.objectContaining({ status: 'success' }),
  )
  expect(logCustomEvent.mock.calls).toEqual(events)
})

// Fasting is accepted as the initial type until noon. From 12:00 the form opens without a type,
// and 96 can't be saved until one is chosen.
test.each([
  ['11:59', []],
  ['12:00', ['Please choose a Reading Type']],
])('a reminder of the morning that is pressed at %s leaves the errors %j', async (now, errors) => {
  // The clock has to be set before the form is drawn, since the initial type is determined at that
  // moment. With `advanceTimers`, the fake time moves along with the real one, so that waiting for
  // promises and timers still ends.
  jest.useFakeTimers({ now: new Date(`2026-05-01T${now}`), advanceTimers: true })
  const { store } = renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} measurementTime="FASTING" />)
  fireEvent.changeText(field(), '96')
  await press('Save')
  expect(store.getState().alerts.errors).toEqual(errors)
  jest.useRealTimers()
})

// No type is chosen in these cases, and the form passes none on. Values this low are queued as
// BEFORE_MEAL instead of being held up by the question for a type. The 0 becomes the lowest
// accepted value, 10, and "10." loses its point; both are confirmed with "Yes", while 48 is above
// 20 and opens no dialog.
test.each([
  ['0', ['10', 'BEFORE_MEAL']],
  ['10.', ['10', 'BEFORE_MEAL']],
  ['48', ['48', 'BEFORE_MEAL']],
])('half asleep somebody types %s, and it is saved as %j at the first "Save"', async (typed, saved) => {
  const { store } = renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} />)
  answerWith('Yes')
  fireEvent.changeText(field(), typed)
  await press('Save')
  const [{ payload }] = selectQueuedBiomarkerReadings(store.getState()) as [QueuedReading]
  expect([payload.glucose, payload.measurement_time]).toEqual(saved)
})

test('a link to the help centre asks before what was typed gets lost', async () => {
  renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} />)
  const clicks = () => logEvent.mock.calls.filter(([name]) => name.startsWith('Clicked'))
  fireEvent.changeText(field(), '96')
  // The first press is answered with "Cancel" and must log nothing; the second is answered with
  // "OK" and logs the click.
  answerWith('Cancel', 'OK')
  await press('Open support article')
  expect(clicks()).toEqual([])
  await press('Open support article')
  expect(clicks()).toEqual([
    ['Clicked Glucose Trouble With Meter Link', expect.objectContaining({ screen_path: ADD_GLUCOSE_ID })],
  ])
  fireEvent.changeText(field(), '')
  await press('Open support article')
  // With an empty field there is nothing to lose: the third press opens no dialog, so the dialogs
  // stay at two, but it adds the second click.
  expect(alert).toHaveBeenCalledTimes(2)
  expect(clicks()).toHaveLength(2)
})

test('what was typed is there again if the session has ended meanwhile, but not what is in the queue', async () => {
  const user = { ...initialUserState, userId: 7 }
  const open = () =>
    renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} measurementTime="BEFORE_MEAL" />, {
      state: { user },
    })
  const endSession = ({ store }: ReturnType<typeof open>) => {
    // The order matters. A form that closes during a session deletes its draft, so the session has
    // to end before the form is unmounted for the draft to survive.
    act(() => void store.dispatch(logoutRequest()))
    screen.unmount()
  }
  const first = open()
  fireEvent.changeText(field(), '96')
  endSession(first)
  open()
  expect(field()).toHaveProp('value', '96')
  // The press that brings the focus selects the number.
  expect(field()).toHaveProp('autoFocus', false)
  // Here the form closes while the session goes on, which deletes the draft. That is why the next
  // one opens empty.
  screen.unmount()

  const next = open()
  expect(field()).toHaveProp('value', '')
  fireEvent.changeText(field(), '97')
  await press('Save')
  // The session ends before the form is unmounted, so closing can't delete the draft. The field is
  // empty afterwards because the successful submission has deleted it already.
  endSession(next)
  open()
  expect(field()).toHaveProp('value', '')
})

// A row has the later time, its description, the texts typed at 08:00, those typed later, and the
// time and type expected. After an hour, an empty form begins a new reading with whatever is
// typed. A form with a value does so if the number is replaced: 96 becoming 9 leaves one
// character, and 4 doesn't continue the 1. Going from 180 to 18 leaves two characters, so it is a
// correction and the reading keeps 08:00 and FASTING.
test.each([
  ['08:50', 'what is typed then', [], ['180'], ['08:00', 'FASTING']],
  ['12:30', 'a value that was there', ['96'], ['96'], ['08:00', 'FASTING']],
  ['12:30', 'what is typed then', [], ['180'], ['12:30', 'AFTER_MEAL']],
  ['12:30', 'what takes the place of a value', ['96'], ['', '180'], ['12:30', 'AFTER_MEAL']],
  ['12:30', 'what is typed over a value', ['96'], ['9', '98'], ['12:30', 'AFTER_MEAL']],
  ['12:30', 'what is typed over its first digit', ['1'], ['4', '48'], ['12:30', 'BEFORE_MEAL']],
  ['12:30', 'a correction of its last digit', ['180'], ['18', '189'], ['08:00', 'FASTING']],
])('in a form of 08:00, at %s, %s has the right time and type', async (now, _, before, after, stored) => {
  jest.useFakeTimers({ now: new Date('2026-05-01T08:00:00'), advanceTimers: true })
  const { store } = renderScreen(<AddGlucose componentId={ADD_GLUCOSE_ID} measurementTime="FASTING" />)
  for (const text of before) fireEvent.changeText(field(), text)
  // This moves the clock without firing timers, so it is the next change of the field that finds
  // the form too old.
  jest.setSystemTime(new Date(`2026-05-01T${now}`))
  for (const text of after) fireEvent.changeText(field(), text)
  await press('Save')
  // A new reading drops FASTING, and 180 or 98 can't be saved without a type. AFTER_MEAL in the
  // result therefore shows that the old type was gone. The 48 is saved without this detour, as
  // BEFORE_MEAL.
  if (store.getState().alerts.errors.includes('Please choose a Reading Type')) {
    await press('After meal')
    await press('Save')
  }
  const [{ payload }] = selectQueuedBiomarkerReadings(store.getState()) as [QueuedReading]
  // The slice takes hours and minutes, such as 12:30 from 2026-05-01T12:30.
  expect([String(payload.date).slice(11, 16), payload.measurement_time]).toEqual(stored)
  jest.useRealTimers()
})

/** Opens the form above Today. */
const openInShell = async () => {
  registerComponents({ [TODAY_SCREEN_NAME]: View, [ADD_GLUCOSE_NAME]: within(TestSession, AddGlucose) })
  // A user other than the one of the draft test above, so that no draft of theirs can appear in
  // these forms.
  const store = testStore({ user: { ...initialUserState, userId: 8 } })
  render(<ShellView />)
  await act(async () => void setRoot({ root: { component: { name: TODAY_SCREEN_NAME } } }))
  await act(async () => void navigateToAddGlucoseModal())
  return store
}

test.each([
  ['when it is cancelled', () => void dismissAddGlucoseModal()],
  ['with the back button', () => void goBack()],
])('a form closes those of its kind below it, too, %s', async (_, close) => {
  await openInShell()
  // The three forms are empty. One that holds a value stays open when a form above it is closed,
  // as the next test shows.
  for (const _reminder of [2, 3]) await act(async () => void navigateToAddGlucoseModal())
  expect(openModalIds()).toHaveLength(3)
  await act(async () => close())
  expect(openModalIds()).toEqual([])
})

test('a form without a value closes after an hour, and one with a value after a day, but not the newer one above', async () => {
  const start = Date.now()
  const store = await openInShell()
  const clock = jest.spyOn(Date, 'now')
  const comeBackAfter = (hours: number) => {
    // The hours count from the start of the test, not from the previous call, and the clock stands
    // still at that time until the next call.
    clock.mockReturnValue(start + hours * 60 * 60_000)
    // Returning to the foreground is what makes the forms check their age, so the app has to go to
    // the background first.
    for (const change of [backgroundApp(), foregroundApp()]) act(() => void store.dispatch(change))
    return openModalIds().length
  }
  const openNext = () => act(async () => void navigateToAddGlucoseModal())
  const fields = () => screen.getAllByLabelText('Blood Glucose input')

  expect(comeBackAfter(0.9)).toBe(1)
  expect(comeBackAfter(1.1)).toBe(0)
  await openNext()
  fireEvent.changeText(field(), '96')
  // This form was opened at 1.1 hours and is now 3.9 hours old. Without its value it would have
  // closed.
  expect(comeBackAfter(5)).toBe(1)

  // The reminder of the next meal.
  await openNext()
  expect(fields()[1]).toHaveProp('value', '')
  fireEvent.changeText(fields()[1]!, '180')
  await act(async () => void dismissAddGlucoseModal())
  expect(openModalIds()).toHaveLength(1)
  expect(fields()[0]).toHaveProp('value', '96')

  await openNext()
  fireEvent.changeText(fields().at(-1)!, '110')
  // The form with 96 is now 24.9 hours old and closes, while the one with 110 was opened at 5
  // hours and is 21 hours old. Both have the same user and kind, and so the same draft, which the
  // closing of the older form must leave alone.
  expect(comeBackAfter(26)).toBe(1)
  expect(fields().at(-1)).toHaveProp('value', '110')
  // The session may end at the same return.
  expect(getDraft(8, 'glucose')).toMatchObject({ glucose: '110' })
  clock.mockRestore()
})
