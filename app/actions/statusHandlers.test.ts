/*
 * Counts the dialogs that the two handlers open for a series of statuses. The expectations depend
 * on their order, because the handlers remember earlier failures in module variables that outlast
 * each call.
 */
import { Alert, AppState, type AppStateStatus } from 'react-native'
import { testStore } from '../testing/testStore'
import { errorHandler, dialogErrorHandler } from './statusHandlers'

test('loads that fail open one dialog for each return to the app, and what a person has sent always one', async () => {
  const open = jest.spyOn(Alert, 'alert').mockImplementation()
  const changeState = jest.spyOn(AppState, 'addEventListener')
  const { dispatch } = testStore()
  const dialogsOf = async (handle: typeof errorHandler, ...statuses: (number | undefined)[]) => {
    open.mockClear()
    for (const status of statuses) await dispatch(handle(status))
    // Pressed only after the last status, so that the dialog still counts as open for the second
    // 500 in a row.
    for (const [, , buttons] of open.mock.calls) buttons![0]!.onPress!()
    return open.mock.calls.length
  }

  expect(await dialogsOf(errorHandler, 404, undefined)).toBe(0)
  expect(await dialogsOf(errorHandler, 500, 500)).toBe(1)
  // The dialog for 500 is closed by now, and 400 has another title, so only `hasLoadOpenedDialog`
  // holds this one back.
  expect(await dialogsOf(errorHandler, 500, 400)).toBe(0)
  // Failures of several requests at once are one to the person.
  expect(await dialogsOf(dialogErrorHandler, 500, 500)).toBe(1)
  expect(await dialogsOf(dialogErrorHandler, 500)).toBe(1)

  const [, onChange] = changeState.mock.calls[0]! as [string, (state: AppStateStatus) => void]
  onChange('active')
  // Lets the promise callback that resets the flag run first.
  await Promise.resolve()
  expect(await dialogsOf(errorHandler, 500)).toBe(1)
})
