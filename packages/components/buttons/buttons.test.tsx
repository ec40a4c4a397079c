/*
 * Checks button styles directly through `containerStyle`, and behaviour by rendering buttons
 * inside a `ZeltoContext`. The rendering tests go through `show`, then find the button by its role
 * and inspect its props or press it. The loading test runs on fake timers, because its spinner
 * depends on an animation that has to finish first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createTheme, designTokens } from '@zelto/tokens/designTokens'
import { ActivityIndicator, StyleSheet } from 'react-native'
import { ZeltoContext } from '../context/ZeltoContext'
import { Form } from '../forms/Form'
import { Button, type ButtonProps } from './Button'
import { containerStyle } from './buttonLook'
import { SubmitButton } from './SubmitButton'

const { base } = designTokens
const show = (element: React.ReactElement, theme = base) =>
  render(
    <ZeltoContext theme={theme} locale="en">
      {element}
    </ZeltoContext>,
  )
/**
 * Searches again at each call, so it also sees the button after a rerender. `getByRole` throws
 * unless exactly one button is shown.
 */
const button = () => screen.getByRole('button')

test.each([
  [
    'an unknown look falls back',
    { intent: 'order', size: 'xl' },
    { minHeight: 55, paddingHorizontal: 22, backgroundColor: base.buttonPrimaryBackgroundColor },
  ],
  [
    'a link has no frame',
    { appearance: 'link', size: 'small' },
    { minHeight: 12, paddingHorizontal: 0, backgroundColor: 'transparent' },
  ],
  ['an outline has a border', { appearance: 'outline' }, { borderWidth: 2, backgroundColor: 'transparent' }],
  ['a number is the width', { width: 120 }, { width: 120, paddingHorizontal: 0 }],
  ['narrow pads less', { width: 'narrow', size: 'large' }, { paddingHorizontal: 16 }],
  ['wide fills the parent', { width: 'wide' }, { width: '100%', paddingHorizontal: 22 }],
])('%s', (_, look, style) => {
  // `toMatchObject` compares only the listed properties. The cast lets through values such as
  // "order", which the types forbid.
  expect(containerStyle(base, look as ButtonProps)).toMatchObject(style)
})

// The last number is the slop on each side. A small button is 20 + 2 * 4 = 28 high, so it gets (44
// - 28) / 2 = 8. A higher one would get a negative number, which is cut to 0.
test.each<[string, ButtonProps, number]>([
  ['a small button', { size: 'small' }, 8],
  ['a link', { appearance: 'link' }, 12],
  ['a link that is higher', { appearance: 'link', style: { minHeight: 36 } }, 4],
  ['a link with room of its own', { appearance: 'link', style: { paddingVertical: 12 } }, 0],
  ['any other button', {}, 0],
])('%s takes presses on a height of 44', (_, props, room) => {
  show(<Button labelMessage="Save" {...props} />)
  expect(button().props.hitSlop).toEqual({ top: room, bottom: room })
})

test('a press counts, unless the button is disabled', () => {
  const onPress = jest.fn()
  const { rerender } = show(<Button labelMessage="Save" onPress={onPress} />)
  expect(button().props.accessibilityLabel).toBe('Save')
  fireEvent.press(button())
  rerender(
    <ZeltoContext theme={base}>
      <Button labelMessage="Save" onPress={onPress} disabled />
    </ZeltoContext>,
  )
  fireEvent.press(button())
  // The count covers both presses: the first one called the mock, the disabled one didn't.
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a loading button fades its label out, then spins in the colours of the base theme, and still takes presses', () => {
  jest.useFakeTimers()
  const onPress = jest.fn()
  const theme = createTheme({ buttonPrimaryTextColor: 'black' })
  show(<Button labelMessage="Save" loading onPress={onPress} />, theme)
  expect(button()).toBeBusy()
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull()
  // The fade takes 100 ms, and its end sets the state that shows the spinner, hence the `act`.
  act(() => jest.advanceTimersByTime(200))
  expect(screen.UNSAFE_getByType(ActivityIndicator).props.color).toBe(base.buttonPrimaryTextColor)
  expect(StyleSheet.flatten(screen.getByText('Save').props.style).color).toBe('black')
  fireEvent.press(button())
  expect(onPress).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('SubmitButton submits the form around it', async () => {
  const onSubmit = jest.fn()
  const own = { onPress: jest.fn() }
  // The spread gets `onPress` past the types, but `SubmitButton` sets its own after the caller's
  // props.
  show(
    <Form initialValues={{ name: '' }} onSubmit={onSubmit}>
      <SubmitButton labelMessage="Send" {...own} />
    </Form>,
  )
  await act(async () => fireEvent.press(button()))
  expect(onSubmit).toHaveBeenCalledWith({ name: '' })
  expect(own.onPress).not.toHaveBeenCalled()
})
