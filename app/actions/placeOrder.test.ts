import { authSuccess, logoutRequest } from '../store/creators/auth'
import { testStore } from '../testing/testStore'
import { placeOrder } from './placeOrder'

test('an order that gets its id after the session has ended is placed, but what follows is not done for the next person', async () => {
  const { dispatch } = testStore()
  dispatch(authSuccess('token', null, null))
  const follow = jest.fn()
  const order = placeOrder(
    'kit',
    async () => {
      dispatch(logoutRequest())
      return 'id'
    },
    follow,
  )
  await expect(dispatch(order)).resolves.toBeUndefined()
  expect(follow).not.toHaveBeenCalled()
})
