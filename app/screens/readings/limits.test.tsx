/*
 * Renders the reading forms and checks what reaches the queue and what is refused with which text.
 * The table test types into a form, presses "Save" and compares the alerts and the queue in the
 * store with its row, so the limits are tested through the screen. The other tests look at the
 * fields: which number is marked as wrong, and what becomes of earlier numbers when somebody types
 * much later. Those about time replace the clock before they render, because the weight and ketone
 * forms take their date from it when they open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as dialogs from '@zelto/platform/dialogs'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { renderScreen } from '../../testing/renderScreen'
import AddBloodPressure from './bloodPressure/AddBloodPressure'
import AddDailyLog from './dailyLog/AddDailyLog'
import AddGlucose from './glucose/AddGlucose'
import AddKetones from './ketones/AddKetones'
import AddWeight from './weight/AddWeight'

// With what is chosen before something is typed.
const forms = {
  glucose: [AddGlucose, 'Fasting'],
  ketones: [AddKetones],
  weight: [AddWeight],
  'blood pressure': [AddBloodPressure],
  'daily log': [AddDailyLog, 'Dizziness', 'Yes'],
} as const

const KETONES =
  'Ketone values higher than 9 are very unusual. If you made a mistake please re-enter your value. If this is an actual value, please seek emergency care immediately.'
/**
 * Both ends are excluded: 50 and 600 are refused, while 50.1 and 599.9 are queued.
 */
const WEIGHT = 'Please enter a valid weight between 50 and 600 lbs.'
/**
 * Unlike for the weight, the ends are included: 40 and 350 are queued, 39 and 351 are refused.
 */
const SYSTOLIC = 'Please enter a valid systolic (top) pressure (usually between 40 and 350).'
const DIASTOLIC = 'Please enter a valid diastolic (bottom) pressure (usually between 20 and 240).'
/**
 * 33.4 mmol/L would be 601 mg/dl, more than the 600 that is still queued, so its row expects this
 * text and no converted value.
 */
const WHOLE_NUMBER = 'Please enter a whole number in mg/dl'
/**
 * The converted value is 18 times the typed one, rounded: 0.6 gives 10.8 and so 11, and 9 gives
 * 162. The text shows "9.0" without its zero, which is why that row passes '9'.
 */
const ketonesOrGlucose = (mmol: string, mgdl: number) =>
  `If ${mmol} is your ketones, log it under Ketones. If your meter shows a glucose of ${mmol} mmol/L, enter ${mgdl} mg/dl.`
const QUEUED = ''

// On both sides the last value that is queued, and the first one that is refused.
test.each<[kind: keyof typeof forms, typed: string[], refusal: string]>([
  ['glucose', ['9'], 'Please enter a valid blood glucose reading.'],
  ['glucose', ['10'], QUEUED],
  ['glucose', ['600'], QUEUED],
  ['glucose', ['1000'], 'Please enter a valid blood glucose reading.'],
  ['glucose', ['601'], 'If your blood glucose reading is above 600, contact your Rovivi Coach immediately.'],
  // With a point, the limits are those in mmol/L.
  ['glucose', ['0.5'], 'If 0.5 is your ketones, log it under Ketones.'],
  ['glucose', ['0.6'], ketonesOrGlucose('0.6', 11)],
  ['glucose', ['9.0'], ketonesOrGlucose('9', 162)],
  ['glucose', ['9.1'], "Please don't round. If your meter shows 9.1 mmol/L, enter 164 mg/dl."],
  ['glucose', ['33.3'], "Please don't round. If your meter shows 33.3 mmol/L, enter 599 mg/dl."],
  ['glucose', ['33.4'], WHOLE_NUMBER],
  ['ketones', [''], 'Please enter a valid ketones value.'],
  // The beginning of the next value, inside the last one: 1.2 typed into 0.8.
  ['ketones', ['01.8'], 'Please enter a valid ketones value.'],
  ['ketones', ['0'], QUEUED],
  ['ketones', ['9'], QUEUED],
  ['ketones', ['9.1'], KETONES],
  ['weight', ['50'], WEIGHT],
  ['weight', ['50.1'], QUEUED],
  ['weight', ['599.9'], QUEUED],
  ['weight', ['600'], WEIGHT],
  // The beginning of the next weight, behind the last one.
  ['weight', ['206.52'], 'Please enter only one decimal place, e.g. 0.5'],
  ['blood pressure', ['39', '20'], SYSTOLIC],
  ['blood pressure', ['40', '19'], DIASTOLIC],
  ['blood pressure', ['40', '20'], QUEUED],
  ['blood pressure', ['350', '240'], QUEUED],
  ['blood pressure', ['350', '241'], DIASTOLIC],
  ['blood pressure', ['351', '241'], SYSTOLIC],
  ['blood pressure', ['351', ''], 'Please enter a valid blood pressure'],
  ['daily log', ['x'.repeat(3000)], QUEUED],
  ['daily log', ['x'.repeat(3001)], 'Max characters allowed 3000'],
])('a limit of %s: %#', async (kind, typed, refusal) => {
  // Confirms whatever the form asks.
  jest.spyOn(dialogs, 'alert').mockImplementation((_title, _text, buttons) => buttons!.at(-1)!.onPress!())
  const [Form, ...choices] = forms[kind]
  const { store } = renderScreen(<Form componentId="/tested" />)
  for (const name of choices) fireEvent.press(screen.getByText(name))
  // The empty fields are collected once, before the first is filled, so the second text of a blood
  // pressure still goes into the second field.
  screen.getAllByDisplayValue('').forEach((field, i) => fireEvent.changeText(field, typed[i]))

  /** Gives the alerts, and which of the texts are in the queue. */
  const save = async () => {
    await act(async () => fireEvent.press(screen.getByTestId('save-button')))
    // The payloads of the forms have different keys, so only their values are compared. The
    // comparison is strict: a value counts as queued only if the payload holds the text as it was
    // typed, not a number made from it.
    const values = selectQueuedBiomarkerReadings(store.getState()).flatMap(({ payload }) =>
      Object.values(payload),
    )
    return { errors: store.getState().alerts.errors, queued: typed.filter(text => values.includes(text)) }
  }
  // A first press that only led to a dialog leaves neither an alert nor a queued value. That is
  // how it's told apart from a finished save, which isn't repeated.
  let result = await save()
  // Some forms only send a confirmed value when "Save" is pressed again.
  if (!result.errors.length && !result.queued.length) result = await save()
  // The whole list of alerts has to match, so a second alert would fail the row. 351 over 241
  // breaks both limits, for example, but only the systolic text may appear.
  expect(result).toEqual(refusal ? { errors: [refusal], queued: [] } : { errors: [], queued: typed })
})

test('of a refused blood pressure only the wrong number is marked, as long as it stands there', async () => {
  renderScreen(<AddBloodPressure componentId="/tested" />)
  const fields = () => screen.getAllByLabelText(/ input$/)
  const marked = () => fields().map(({ props }) => props['aria-invalid'])
  fireEvent.changeText(fields()[0]!, '118')
  fireEvent.changeText(fields()[1]!, '7')
  // Typing alone marks nothing, although 7 is already below the diastolic minimum of 20.
  expect(marked()).toEqual([false, false])
  await act(async () => fireEvent.press(screen.getByTestId('save-button')))
  expect(marked()).toEqual([false, true])
  // The mark has to go with the edit itself, without another "Save".
  fireEvent.changeText(fields()[1]!, '76')
  expect(marked()).toEqual([false, false])
})

test.each([
  ['weight', AddWeight, ['206.5'], ['200.5']],
  ['ketones', AddKetones, ['1.2'], ['0.8']],
  ['blood pressure', AddBloodPressure, ['150', '100'], ['138', '']],
])('what is typed over an hour-old number is another reading: %s', (_, Form, earlier, later) => {
  // A time without a zone is read as local time, so "12:30 PM" below doesn't depend on where the
  // tests run. The clock goes on by itself, which keeps code that waits for timers from hanging.
  jest.useFakeTimers({ now: new Date('2026-05-01T08:00:00'), advanceTimers: true })
  renderScreen(<Form componentId="/tested" />)
  const fields = () => screen.getAllByLabelText(/ input$/)
  earlier.forEach((text, i) => fireEvent.changeText(fields()[i]!, text))
  jest.setSystemTime(new Date('2026-05-01T12:30:00'))
  // Imitates the keystrokes: for 200.5 the field first gets "2", then the whole text. The form has
  // to recognise the new reading at the first character and must not start afresh again at the
  // next change.
  for (const text of [later[0]![0]!, later[0]!]) fireEvent.changeText(fields()[0]!, text)
  // For the blood pressure this includes the second field: the old 100 must be gone, or it would
  // be saved together with the new 138.
  expect(fields().map(({ props }) => props.value)).toEqual(later)
  expect(screen.getByText(/12:30 PM/)).toBeTruthy()
  jest.useRealTimers()
})

test('a blood pressure of which one number is missing can be completed after more than an hour', () => {
  jest.useFakeTimers({ now: new Date('2026-05-01T08:00:00'), advanceTimers: true })
  renderScreen(<AddBloodPressure componentId="/tested" />)
  const fields = () => screen.getAllByLabelText(/ input$/)
  fireEvent.changeText(fields()[0]!, '138')
  jest.setSystemTime(new Date('2026-05-01T09:30:00'))
  // The counterpart of the test above: here the later typing goes into a field that was still
  // empty, so it completes the reading and 138 has to stay.
  for (const text of ['8', '88']) fireEvent.changeText(fields()[1]!, text)
  expect(fields().map(({ props }) => props.value)).toEqual(['138', '88'])
  jest.useRealTimers()
})
