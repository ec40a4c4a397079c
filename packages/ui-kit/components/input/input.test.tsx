/*
 * Tests the fields through what they render: most cases find a field by its label, send it events
 * and read the properties of the native input. The state machine is the exception and runs alone
 * in a hook. The whole file runs as Android, because the platform module is replaced.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { type ReactElement, useState } from 'react'
import { IntlProvider } from 'react-intl'
import '../../icons/iconComponents'
import { useInputState } from './inputState'
import { PasswordInput } from './PasswordInput'
import { SearchInput } from './SearchInput'
import { TextArea } from './TextArea'
import { TextInput, TextInputBase } from './TextInputBase'

// Jest lifts this call above the imports. It has to come first, since `PasswordInput` picks its
// autofill names from `platformName` while its module loads.
jest.mock('@zelto/platform/name', () => ({
  platformName: 'android',
  isAndroid: () => true,
  isIOS: () => false,
}))

const show = (field: ReactElement) => render(<IntlProvider locale="en">{field}</IntlProvider>)
/**
 * Looks in the latest render, so a test that calls `show` twice gets the second field. It throws
 * if no element or more than one has the label.
 */
const field = (name = 'Field') => screen.getByLabelText(name)

/**
 * A string is sent as an event. An object replaces all the properties, so `wrong` after `disabled`
 * also enables the field again.
 */
type Step = 'FOCUS' | 'BLUR' | { error?: string; disabled?: boolean }
const wrong = { error: 'Wrong' }
const disabled = { disabled: true }

// In the second case the error meets the state "disabled", which drops it. The last step enables
// the field, but `error` is unchanged, so its effect doesn't run again and the state ends as
// "idle".
test.each<[string, Step[], string]>([
  ['an error wins at first', [{ ...wrong, ...disabled }], 'error'],
  ['an error of a disabled field is not caught up on', [disabled, { ...wrong, ...disabled }, wrong], 'idle'],
  ['an error hides the focus', ['FOCUS', wrong, 'BLUR', 'FOCUS'], 'error'],
  ['a mended error ends the focus', ['FOCUS', wrong, { error: '' }], 'idle'],
  ['a focused field is not disabled', ['FOCUS', disabled], 'focused'],
])('state of a field: %s', (_case, steps, state) => {
  const { result, rerender } = renderHook(
    (props: { error?: string; disabled?: boolean }) => useInputState(props.error, props.disabled),
    { initialProps: typeof steps[0] === 'object' ? steps[0] : {} },
  )
  // If the first step is an object, it was already the initial properties. Rendering it again
  // changes nothing, because the effects see equal values.
  for (const step of steps)
    if (typeof step === 'string') act(() => result.current[1](step))
    else rerender(step)
  expect(result.current[0]).toBe(state)
})

test('a mask formats what is typed, and the caller gets both texts', () => {
  const onChangeText = jest.fn()
  const Phone = () => {
    const [text, setText] = useState('')
    // The state setter takes the first argument, the formatted text, and so feeds it back as
    // `value`. The mock still records both arguments.
    onChangeText.mockImplementation(setText)
    return <TextInput label="Field" mask="999-999-9999" value={text} onChangeText={onChangeText} />
  }
  show(<Phone />)
  fireEvent.changeText(field(), '4155550132')
  expect(field().props.value).toBe('415-555-0132')
  expect(onChangeText).toHaveBeenCalledWith('415-555-0132', '4155550132')
})

// Typing 6 before 415-555-013 shifts each digit by one place and gives 641-555-5013. The cursor
// belongs at 1, behind the 6. The field sets `selection` for that, and lets go of it at the next
// report of the cursor.
test('the cursor stays behind a digit that has moved the separators', () => {
  show(<TextInput label="Field" mask="999-999-9999" defaultValue="415-555-013" />)
  const selection = { start: 1, end: 1 }
  const moveCursor = () => fireEvent(field(), 'selectionChange', { nativeEvent: { selection } })
  // Phones send all three events of a key at once.
  act(() => {
    fireEvent(field(), 'change', { nativeEvent: { selection } })
    fireEvent.changeText(field(), '6415-555-013')
    moveCursor()
  })
  expect(field().props).toMatchObject({ value: '641-555-5013', selection })
  moveCursor()
  expect(field().props.selection).toBeUndefined()
})

test('a disabled text field reports no focus, a disabled text area does', () => {
  const events = { onFocus: jest.fn(), onBlur: jest.fn() }
  const report = () => {
    // `fireEvent` leaves out fields that can't be edited.
    for (const name of ['onFocus', 'onBlur'] as const) act(() => field().props[name]({}))
    return [events.onFocus.mock.calls.length, events.onBlur.mock.calls.length]
  }
  show(<TextInput label="Field" disabled {...events} />)
  expect(field().props.editable).toBe(false)
  expect(report()).toEqual([0, 0])
  show(<TextArea label="Field" disabled {...events} />)
  // The counts add up over both renders. The text field left them at zero, so these calls come
  // from the text area alone, which passes events on without looking at `disabled`.
  expect(report()).toEqual([1, 1])
})

test('a part of a field needs its provider', () => {
  // React logs an error thrown while rendering, which would clutter the output of a passing test.
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => show(<TextInputBase.Input />)).toThrow('without a `TextInputBase.Provider`')
})

describe('PasswordInput', () => {
  const rules = [
    { id: 'long', description: 'Have 8 characters', predicate: (text: string) => text.length >= 8 },
    { id: 'digit', description: 'Have a digit', predicate: (text: string) => /\d/.test(text) },
  ]
  // An unchecked rule has no label on its icon, so it counts neither as met nor as not met.
  const told = () => ({
    met: screen.queryAllByLabelText('Met').length,
    notMet: screen.queryAllByLabelText('Not met').length,
    error: ['Too common', 'Invalid password'].filter(text => screen.queryByText(text)),
  })

  // The text "a1" has a digit but only 2 characters, so the length rule is unchecked until the
  // blur turns it into a failure. That replaces the caller's error. With "abcdefg1", 8 characters
  // long, both rules hold and the caller's error is back.
  test('judges while typing, and blames only once the field was left', () => {
    show(<PasswordInput label="Field" error="Too common" validations={rules} />)
    expect(told()).toEqual({ met: 0, notMet: 0, error: ['Too common'] })
    fireEvent.changeText(field(), 'a1')
    expect(told()).toEqual({ met: 1, notMet: 0, error: ['Too common'] })
    fireEvent(field(), 'blur')
    expect(told()).toEqual({ met: 1, notMet: 1, error: ['Invalid password'] })
    fireEvent.changeText(field(), 'abcdefg1')
    expect(told()).toEqual({ met: 2, notMet: 0, error: ['Too common'] })
  })

  // Both properties are set on every platform, so this also works with the Android mock.
  test('an iPhone offers the saved password, or makes up a new one', () => {
    const { unmount } = show(<PasswordInput label="Field" autoComplete="password" />)
    expect(field().props.textContentType).toBe('password')
    unmount()
    show(<PasswordInput label="Field" />)
    expect(field().props.textContentType).toBe('newPassword')
  })

  test('hides the password until it is asked for, also from the keyboard', () => {
    show(<PasswordInput label="Field" />)
    const look = () => [field().props.secureTextEntry, field().props.keyboardType]
    expect(look()).toEqual([true, 'default'])
    fireEvent.press(screen.getByLabelText('Show password'))
    expect(look()).toEqual([false, 'visible-password'])
    fireEvent.press(screen.getByLabelText('Hide password'))
    expect(look()).toEqual([true, 'default'])
  })
})

test('the clear button of a search field works only while the field does', () => {
  const onClearPress = jest.fn()
  // `SearchInput` gives `disabled` to the box but not to the button, so this checks that the
  // button heeds it all the same.
  const { rerender } = show(<SearchInput disabled onClearPress={onClearPress} />)
  fireEvent.press(screen.getByLabelText('Clear search'))
  expect(onClearPress).not.toHaveBeenCalled()
  // `rerender` replaces the whole tree, so the provider that `show` adds has to be repeated here.
  rerender(
    <IntlProvider locale="en">
      <SearchInput onClearPress={onClearPress} />
    </IntlProvider>,
  )
  fireEvent.press(screen.getByLabelText('Clear search'))
  expect(onClearPress).toHaveBeenCalledTimes(1)
})
