/*
 * Checks on a simulated Android that `NumberInput` gives up the focus when the keyboard hides, but
 * only while it has the focus.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Keyboard } from 'react-native'
import { NumberInput } from '.'

jest.mock('../name', () => ({ isAndroid: () => true }))

test('on Android, the next press also selects a number whose keyboard was closed by the back button', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  const hideKeyboard = () => {
    DeviceEventEmitter.emit('keyboardDidHide')
    // The spy is never cleared, so this is a running total: the 1 after the blur means that no
    // further call came.
    return dismiss.mock.calls.length
  }
  render(<NumberInput testID="field" selectTextOnFocus />)
  const field = screen.getByTestId('field')
  expect(hideKeyboard()).toBe(0)
  expect(field).toHaveProp('selectTextOnFocus', true)
  fireEvent(field, 'focus')
  // Otherwise what is being typed would be selected as soon as the field moves.
  expect(field).toHaveProp('selectTextOnFocus', false)
  expect(hideKeyboard()).toBe(1)
  fireEvent(field, 'blur')
  expect(hideKeyboard()).toBe(1)
  expect(field).toHaveProp('selectTextOnFocus', true)
})
