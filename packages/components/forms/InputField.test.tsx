/*
 * Drives text fields the way a person does, by typing, leaving and pressing the button, and looks
 * at what is shown, announced and submitted. Most tests render `page`, a form with one required
 * field, and change it through `settled` or `submit`, which wait for the validation before
 * anything is expected. The last test renders `Input` without a form, to check its label alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { designTokens } from '@zelto/tokens/designTokens'
import { createRef } from 'react'
import { type TextInput } from 'react-native'
import { SubmitButton } from '../buttons/SubmitButton'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form, type FormProps } from './Form'
import { Input } from './Input'
import { InputField } from './InputField'

const label = { id: 'test.city', defaultMessage: 'City' }
const submitted = jest.fn()

/**
 * `form` and `field` are spread last, so a test can replace any default. The error is nested like
 * the value: the field "home.city" finds its text under `home`, then `city`.
 */
const page = (form: Partial<FormProps>, field = {}) => (
  <ZeltoContext theme={designTokens.base}>
    <Form
      initialValues={{}}
      onSubmit={submitted}
      validate={({ home }) => (home?.city ? {} : { home: { city: 'Required' } })}
      {...form}
    >
      <InputField name="home.city" labelMessage={label} {...field} />
      <SubmitButton labelMessage="Send" />
    </Form>
  </ZeltoContext>
)
const city = () => screen.getByLabelText('City')
// Validation takes a few turns of the event loop.
const settled = (change: () => void) => act(async () => change())
const submit = () => settled(() => fireEvent.press(screen.getByText('Send')))

// `mockClear` forgets the calls but keeps an implementation, so by itself it doesn't undo the
// `mockImplementation` of a test below.
beforeEach(() => submitted.mockClear())

test('a field tells its error once the person has left it', async () => {
  render(page({}))
  // The empty text is already an error for `validate`, but it stays hidden until the blur. Once
  // shown, it goes as soon as the value is right, without another blur.
  await settled(() => fireEvent.changeText(city(), ''))
  expect(screen.queryByText('Required')).toBeNull()
  await settled(() => fireEvent(city(), 'blur'))
  expect(screen.getByRole('alert')).toHaveTextContent('Required')
  await settled(() => fireEvent.changeText(city(), 'Reno'))
  expect(screen.queryByText('Required')).toBeNull()
})

test('a form is sent only without errors, and shows them all', async () => {
  render(page({}))
  await submit()
  expect(screen.getByText('Required')).toBeTruthy()
  expect(submitted).not.toHaveBeenCalled()
  await settled(() => fireEvent.changeText(city(), 'Reno'))
  await submit()
  expect(submitted).toHaveBeenCalledWith({ home: { city: 'Reno' } })
})

test('a form is sent once, however often it is submitted meanwhile', async () => {
  jest.useFakeTimers()
  // Made after the fake timers are on, so the 5000 ms count from the start of the test by the fake
  // clock. The first and third submissions are answered at once.
  const answers = [Promise.resolve(), new Promise(resolve => setTimeout(resolve, 5000)), Promise.resolve()]
  submitted.mockImplementation(() => answers[submitted.mock.calls.length - 1])
  render(page({ initialValues: { home: { city: 'Reno' } } }))
  const pressAfter = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms))
    await submit()
    return submitted.mock.calls.length
  }
  // The presses come at 0, 200, 1200, 5200 and 8200 ms. Those at 200 and 5200 are ignored although
  // the answer came 200 ms earlier: the form stays closed for a moment after it. The later ones,
  // at 1200 and 8200, get through.
  expect([await pressAfter(0), await pressAfter(200)]).toEqual([1, 1])
  expect([await pressAfter(1000), await pressAfter(4000)]).toEqual([2, 2])
  expect(await pressAfter(3000)).toBe(3)
  jest.useRealTimers()
})

test('a refused form leads to its first wrong field, which points to its error', async () => {
  const input = createRef<TextInput>()
  render(page({}, { inputRef: input }))
  expect(city().props).toHaveProperty('aria-invalid', false)
  const focus = jest.spyOn(input.current!, 'focus')
  await submit()
  expect(focus).toHaveBeenCalled()
  // The id is generated, so it is read from the alert and compared with what the field refers to.
  const { nativeID } = screen.getByRole('alert').props
  expect(city().props).toMatchObject({ 'aria-invalid': true, 'aria-describedby': nativeID })
})

test("the caller's error hides the form's", async () => {
  render(page({}, { errorMessage: 'Unknown city' }))
  // Submitting gives the form its own error, "Required", so both texts compete for the one place
  // below the field.
  await submit()
  expect(screen.getByText('Unknown city')).toBeTruthy()
  expect(screen.queryByText('Required')).toBeNull()
})

test('a masked field stores what its mask makes of the typed text', async () => {
  render(page({}, { isMaskedMobile: true, mask: '999-999' }))
  // Only digits are typed; the hyphen comes from the mask and is part of the submitted value, too.
  await settled(() => fireEvent.changeText(city(), '123456'))
  expect(city()).toHaveDisplayValue('123-456')
  await submit()
  expect(submitted).toHaveBeenCalledWith({ home: { city: '123-456' } })
})

test.each([
  [true, 'Elko'],
  [false, 'Reno'],
])('new initial values, with enableReinitialize %s', async (enableReinitialize, shown) => {
  const form = (name: string) => page({ enableReinitialize, initialValues: { home: { city: name } } })
  render(form('Reno'))
  await settled(() => screen.rerender(form('Elko')))
  expect(city()).toHaveDisplayValue(shown)
})

test.each([
  ['a message', label, 'City'],
  [
    'a message with values',
    { message: { id: 'test.in', defaultMessage: 'In {x}' }, values: { x: 'Reno' } },
    'In Reno',
  ],
  ['a plain text', 'City', undefined],
])('the label of an Input: %s', (_, labelMessage, shown) => {
  render(
    <ZeltoContext theme={designTokens.base}>
      <Input labelMessage={labelMessage} helperText="in Nevada" />
    </ZeltoContext>,
  )
  // A plain text is not visible and takes the helper text and the hint with it, yet the field can
  // still be found by that name.
  expect(screen.queryByText(shown ?? 'City') !== null).toBe(shown !== undefined)
  expect(screen.queryByText('in Nevada') !== null).toBe(shown !== undefined)
  expect(screen.getByLabelText(shown ?? 'City').props.accessibilityHint).toBe(shown && 'in Nevada')
  expect(screen.getByLabelText(shown ?? 'City')).toBeTruthy()
})
