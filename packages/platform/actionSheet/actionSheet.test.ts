/*
 * Checks the dialog that stands in for the action sheet on Android. Alert.alert is replaced by a
 * function that presses a button at once, so the promise resolves without any interface.
 */
import { Alert, type AlertButton } from 'react-native'
import { showActionSheet } from '.'

jest.mock('../name', () => ({ isIOS: () => false, isAndroid: () => true }))

const choose = (text?: string) => {
  // Without a text no button matches, so onDismiss runs instead, as when the dialog is closed
  // without a button.
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons, options) => {
    const press = buttons?.find((button: AlertButton) => button.text === text)?.onPress ?? options?.onDismiss
    press?.()
  })
  return showActionSheet({ title: 'Photo', options: ['Take', 'Choose', 'Cancel'], cancelButtonIndex: 2 })
}

// The buttons reach Alert in reverse, yet 'Take' still gives 0, because each handler took its
// index before the reversal.
test('on Android it resolves to the index of the option, and to that of "Cancel" when it is closed', async () => {
  expect([await choose('Take'), await choose('Choose'), await choose('Cancel'), await choose()]).toEqual([
    0, 1, 2, 2,
  ])
  // Android shows the last button first.
  expect(jest.mocked(Alert.alert).mock.lastCall?.[2]?.map(({ text }) => text)).toEqual([
    'Cancel',
    'Choose',
    'Take',
  ])
})
