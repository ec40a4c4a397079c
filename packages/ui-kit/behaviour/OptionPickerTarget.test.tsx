import { fireEvent, render, screen } from '@testing-library/react-native'
import { Modal, Text } from 'react-native'
import { OptionPickerTarget } from './OptionPickerTarget'

const chosen = jest.fn()

test('on iOS "Done" takes over what the wheel shows, and closing the sheet changes nothing', () => {
  render(
    <OptionPickerTarget
      prompt="State"
      doneLabel="Done"
      options={[
        { label: 'Texas', value: 1 },
        { label: 'Nevada', value: '1' },
      ]}
      value={undefined}
      onChange={chosen}
      testID="state"
    >
      <Text>Select</Text>
    </OptionPickerTarget>,
  )
  const turnWheel = () => {
    fireEvent.press(screen.getByTestId('state'))
    fireEvent(screen.getAllByLabelText('State').at(-1)!, 'change', {
      nativeEvent: { newValue: 1, newIndex: 1 },
    })
  }
  turnWheel()
  fireEvent(screen.getByText('Done'), 'press')
  expect(chosen.mock.calls).toEqual([['1', 1]])
  turnWheel()
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')
  expect(screen.queryByText('Done')).toBeNull()
  expect(chosen).toHaveBeenCalledTimes(1)
})
