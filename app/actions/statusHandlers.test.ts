import { Alert } from 'react-native'
import { testStore } from '../testing/testStore'
import { apiErrorHandler } from './statusHandlers'

test('failures of several requests at once open one dialog', async () => {
  const open = jest.spyOn(Alert, 'alert').mockImplementation()
  const { dispatch } = testStore()
  for (const status of [500, 500, 404, undefined]) await dispatch(apiErrorHandler(status))
  expect(open).toHaveBeenCalledTimes(1)
  open.mock.calls[0]![2]![0]!.onPress!()
  await dispatch(apiErrorHandler(500))
  expect(open).toHaveBeenCalledTimes(2)
})
