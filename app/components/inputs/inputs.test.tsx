/*
 * Renders the text field, the password field and the checkboxes, sends them the events of a phone,
 * and checks the resulting styles, props and calls. The platform is mocked: by default it isn't an
 * iPhone and animations keep their duration, and single tests change this. Those mocked values
 * outlive a test, so a test that is followed by others has to set them back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { animationDuration } from '@zelto/platform/animationDuration'
import { isIOS } from '@zelto/platform/name'
import { Theme } from '@zelto/theme/theme'
import { designTokens } from '@zelto/tokens/designTokens'
import { messages } from '@zelto/translations/messages'
import { type ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import AnimatedCheckbox from './AnimatedCheckbox'
import CheckboxRow from './CheckboxRow'
import { PATextInput } from './PATextInput'
import RevealablePasswordInput from './RevealablePasswordInput'

// Returns the duration it is given, until the test for reduced motion makes it 0.
jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: jest.fn(ms => ms) }))
// A simulated native driver moves nothing.
jest.mock('@zelto/platform/name', () => ({
  ...jest.requireActual<object>('@zelto/platform/name'),
  hasNativeDriver: false,
  isIOS: jest.fn(() => false),
}))

const show = (element: ReactElement) =>
  render(
    <ZeltoContext theme={designTokens.base} locale="en">
      {element}
    </ZeltoContext>,
  )
const input = () => screen.getByLabelText('Note')
const inputStyle = () => StyleSheet.flatten(input().props.style)

// The height is the content rounded up, plus the vertical padding, which is 5 unless the caller
// sets another, and at most 170. So 60.2 gives 61 + 5 = 66, and 164 gives 169, one below the
// limit.
test.each([
  ['one more line', [60], undefined, 65],
  ['a part of a point', [60.2], undefined, 66],
  ['the padding of the caller', [60], { paddingVertical: 9 }, 69],
  ['lines that go', [90, 60], undefined, 65],
  ['just below the limit', [164], undefined, 169],
  ['a long text at once', [600], undefined, 170],
])('a field grows: %s', (_, contentHeights, style, height) => {
  show(<PATextInput label="Note" autoGrow multiline style={style} />)
  // Each height is reported in turn, and only the last one counts: after 90, a report of 60
  // shrinks the field to 65 again.
  for (const content of contentHeights)
    fireEvent(input(), 'contentSizeChange', { nativeEvent: { contentSize: { height: content } } })
  expect(inputStyle().height).toBe(height)
})

test('the height of an empty field that grows is left to the phone, which fits it to the placeholder', () => {
  // The explicit empty `value` matters: the fields in the table above have no `value`, and do get
  // a measured height.
  show(<PATextInput label="Note" autoGrow multiline value="" />)
  fireEvent(input(), 'contentSizeChange', { nativeEvent: { contentSize: { height: 60 } } })
  expect(inputStyle().height).toBeUndefined()
})

test('an iPhone, which tells no content size of a field with a height, gets none for a field that grows', () => {
  jest.mocked(isIOS).mockReturnValue(true)
  show(<PATextInput label="Note" autoGrow multiline value="One line" />)
  const { height, maxHeight } = inputStyle()
  expect([height, maxHeight]).toEqual([undefined, 170])
  // The mocked value would stay for the tests below, which would then run as on an iPhone.
  jest.mocked(isIOS).mockReturnValue(false)
})

test('an error colours the frame, an error message alone does not, and the focus wins', () => {
  const { unmount } = show(<PATextInput label="Note" errorMessage={messages.password} />)
  expect(inputStyle().borderColor).toBe(Theme.inputBorderColor)
  expect(screen.getByText('Password')).toBeTruthy()
  unmount()
  show(<PATextInput label="Note" error="Too long" />)
  expect(inputStyle().borderColor).toBe(Theme.inputErrorColor)
  fireEvent(input(), 'focus')
  expect(inputStyle().borderColor).not.toBe(Theme.inputErrorColor)
})

test('a password is hidden, can be shown once something was typed, and is nothing for the keyboard to learn', () => {
  const onChangeText = jest.fn()
  // The field sets `secureTextEntry` itself, after the caller's props, so the `false` passed here
  // must not reveal the password.
  show(<RevealablePasswordInput placeholder="Secret" secureTextEntry={false} onChangeText={onChangeText} />)
  const field = () => screen.getByPlaceholderText('Secret')
  fireEvent.changeText(field(), '')
  expect(screen.queryByRole('button')).toBeNull()
  fireEvent.changeText(field(), 'a')
  // Clearing the field keeps the button, because having typed once is remembered. The loop below
  // needs it.
  fireEvent.changeText(field(), '')
  expect(onChangeText.mock.calls).toEqual([[''], ['a'], ['']])
  // Each round checks the field before it presses the button, so the states are hidden, revealed
  // and hidden again.
  for (const secureTextEntry of [true, false, true]) {
    expect(field().props).toMatchObject({ secureTextEntry, autoCorrect: false, spellCheck: false })
    fireEvent.press(screen.getByRole('button'))
  }
})

test('a checkbox row is one control, says what it should be, and stays as it is', () => {
  const onSelect = jest.fn()
  show(<CheckboxRow label="I agree" isChecked onSelect={onSelect} />)
  const row = screen.getByRole('button', { name: 'I agree' })
  fireEvent.press(row)
  // The row is checked, so a press asks for `false`. As the caller passes no new `isChecked`, the
  // row still counts as checked afterwards.
  expect(onSelect.mock.calls).toEqual([[false]])
  expect(row.props.accessibilityState).toMatchObject({ checked: true })
  expect(screen.queryByRole('checkbox')).toBeNull()
})

test('with reduced motion a check mark is there at once', () => {
  jest.mocked(animationDuration).mockReturnValue(0)
  const { rerender } = render(<AnimatedCheckbox />)
  const opacity = () => StyleSheet.flatten(screen.getByRole('checkbox').props.style).opacity
  expect(opacity()).toBe(0)
  // No time passes between this render and the check, so an animation that still ran would leave
  // the opacity below 1.
  rerender(<AnimatedCheckbox isChecked />)
  expect(opacity()).toBe(1)
})
