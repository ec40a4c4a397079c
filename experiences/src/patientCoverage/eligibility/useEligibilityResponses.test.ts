/*
 * Drives `useEligibilityResponses` with fake timers, so that polls and the two-minute limit pass
 * without real waiting. A save starts the poll, and `isSaving` decides whether loaded responses
 * reach the state and whether a timeout is reported.
 */
import { act, renderHook } from '@testing-library/react-native'
import { noop } from '@zelto/utils/noop'
import { type EligibilityResponse } from '@zelto/wire/insurance'
import { useEligibilityResponses } from './useEligibilityResponses'

const older: EligibilityResponse = { meta: { versionId: { value: '1' } } }
const newer: EligibilityResponse = { meta: { versionId: { value: '2' } } }
/**
 * Jest hoists the `jest.mock` call below, and its factory may refer to outer variables only if
 * their names start with `mock`.
 */
const mockFirst = { eligibilityResponses: [older] }
const mockLater = { eligibilityResponses: [newer, older] }
jest.mock('@zelto/utils/graphql', () => ({
  ...jest.requireActual<object>('@zelto/utils/graphql'),
  useQuery: () => ({ data: mockFirst, client: { query: async () => ({ data: mockLater }) } }),
}))

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test('a response that comes during a save is shown once the stored records are there', async () => {
  const options = { patientId: 'p1', onTimeout: noop }
  const { result, rerender } = renderHook(useEligibilityResponses, {
    initialProps: { ...options, isSaving: false },
  })
  const shownLater = async () => {
    await act(() => jest.advanceTimersByTimeAsync(6000))
    return result.current.responses
  }
  act(() => result.current.pollAfterSave({ savedCoverage: undefined, previousResponse: older }))
  rerender({ ...options, isSaving: true })
  // A list that arrives during the save is dropped, not kept for later, so the next interval has
  // to load it again.
  expect(await shownLater()).toEqual([older])
  rerender({ ...options, isSaving: false })
  expect(await shownLater()).toEqual([newer, older])
})

test('if the time is up during another save, nobody is told of the one before', async () => {
  const onTimeout = jest.fn()
  const { result } = renderHook(() => useEligibilityResponses({ patientId: 'p1', isSaving: true, onTimeout }))
  act(() => result.current.pollAfterSave({ savedCoverage: undefined, previousResponse: older }))
  // 121 seconds exceed the limit of 120. The new list is ignored throughout, so the status is
  // still `pending` when the time runs out.
  await act(() => jest.advanceTimersByTimeAsync(121_000))
  expect(result.current.status).toBe('timedOut')
  expect(onTimeout).not.toHaveBeenCalled()
})
