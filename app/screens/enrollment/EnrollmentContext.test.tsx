/*
 * Takes two functions from the enrollment hook during a session, and calls them again after a
 * logout to see that they have no effect.
 */
import { act, renderHook } from '@testing-library/react-native'
import { logoutRequest } from '../../store/creators/auth'
import { currentStore } from '../../store/currentStore'
import { answerWith } from '../../testing/answers'
import { TestSession } from '../../testing/TestSession'
import { testStore } from '../../testing/testStore'
import { useProvideEnrollment } from './EnrollmentContext'

test('what a flow asks for or knows after the logout reaches neither the portal nor the next person', async () => {
  testStore()
  const requests = answerWith({ 'GET /api/v1/all-enrollment-statuses': { tasks: {}, user: {} } })
  const { result } = renderHook(useProvideEnrollment, { wrapper: TestSession })
  const { statusRetriever, setRoviviHistory } = result.current
  await act(() => statusRetriever!())
  expect(requests).toHaveBeenCalledTimes(1)
  await act(async () => void currentStore().dispatch(logoutRequest()))
  // The count of requests stays at 1, because the retriever returns before it dispatches anything
  // once its session is over.
  await act(() => statusRetriever!())
  expect(requests).toHaveBeenCalledTimes(1)
  // This setter dispatches through the same session check, so the store keeps its null.
  setRoviviHistory!({ smokingHabits: 'quit' })
  expect(currentStore().getState().enrollment.data.roviviHistory).toBeNull()
})
