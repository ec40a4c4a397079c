/*
 * Logs the person out from inside `send`, which still returns an id, so `placeOrder` reaches its
 * session check with an order that has succeeded and a session that is gone.
 */
import { authSuccess, logoutRequest } from '../store/creators/auth'
import { testStore } from '../testing/testStore'
import { placeOrder } from './placeOrder'

test('an order that gets its id after the session has ended is placed, but what follows is not done for the next person', async () => {
  const { dispatch } = testStore()
  dispatch(authSuccess('token', null, null))
  const follow = jest.fn()
  const order = placeOrder({
    what: 'kit',
    send: async () => {
      dispatch(logoutRequest())
      return 'id'
    },
    afterwards: follow,
  })
  await expect(dispatch(order)).resolves.toBe('Success')
  expect(follow).not.toHaveBeenCalled()
})
