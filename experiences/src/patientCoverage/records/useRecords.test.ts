/*
 * Tests how `reload` of `useRecords` replaces the loaded records and sets `isStale`. The mocked
 * `useQuery` has its data at once, the same for both queries, while `mockResponse` decides how
 * each refetch ends.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useRecords } from './useRecords'

const mockResponse = jest.fn()
const mockLoaded = { patient: { id: { value: 'p1' } }, coverages: [] }
jest.mock('@zelto/utils/graphql', () => ({
  ...jest.requireActual<object>('@zelto/utils/graphql'),
  useQuery: () => ({ data: mockLoaded, observable: { refetch: () => ({ retain: mockResponse }) } }),
}))

test('records are stale after a reload without the patient, until another one succeeds', async () => {
  const { result } = renderHook(() => useRecords('p1'))
  // The rejection becomes a plain value, so that `act` can finish and the state can be checked
  // afterwards.
  const reload = () => act(() => result.current.reload().catch(() => 'failed'))
  expect(result.current.isStale).toBe(false)

  mockResponse.mockResolvedValue({ data: { patient: null, coverages: [] } })
  expect(await reload()).toBe('failed')
  expect(result.current).toMatchObject({ isStale: true, records: { patient: mockLoaded.patient } })

  mockResponse.mockResolvedValue({ data: mockLoaded })
  await reload()
  expect(result.current.isStale).toBe(false)
})

test('a reload that ends after a later one changes nothing', async () => {
  const { result } = renderHook(() => useRecords('p1'))
  const answers: ((version: string) => void)[] = []
  mockResponse.mockImplementation(
    () =>
      new Promise(resolve => {
        answers.push(id => resolve({ data: { patient: { id: { value: id } }, coverages: [] } }))
      }),
  )
  await act(async () => {
    // Each of them sends two requests.
    const reloads = [result.current.reload(), result.current.reload()]
    // Answers 0 and 1 belong to the first reload, 2 and 3 to the second, which thus ends first.
    // Resolving the last two again below has no effect.
    answers.slice(2).forEach(answer => answer('later'))
    await reloads[1]
    answers.forEach(answer => answer('earlier'))
    await reloads[0]
  })
  expect(result.current).toMatchObject({ isStale: false, records: { patient: { id: { value: 'later' } } } })
})
