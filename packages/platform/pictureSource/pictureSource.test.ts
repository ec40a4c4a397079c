/*
 * Drives the browser's hook through a picture change and back, with simulated downloads and
 * addresses. A download ends when the test calls its entry in `answers`, and `validAddresses`
 * holds the addresses that were created and not yet revoked.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useLoadableSource } from './index.web'

test('in a browser, a picture that comes back is downloaded again, because its first address no longer works', async () => {
  const validAddresses = new Set<string>()
  let count = 0
  jest.spyOn(URL, 'createObjectURL').mockImplementation(() => {
    const address = `blob:${++count}`
    validAddresses.add(address)
    return address
  })
  jest.spyOn(URL, 'revokeObjectURL').mockImplementation(address => void validAddresses.delete(address))
  const answers: (() => void)[] = []
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(
      () =>
        new Promise(resolve => answers.push(() => resolve({ ok: true, blob: async () => ({}) } as Response))),
    )

  const sourceOf = (uri: string) => ({ uri, headers: { Authorization: 'TOKEN' } })
  const { result, rerender } = renderHook(useLoadableSource, { initialProps: sourceOf('/lunch.jpg') })
  await act(async () => answers[0]!())
  expect(result.current).toEqual({ uri: 'blob:1' })

  rerender(sourceOf('/dinner.jpg'))
  rerender(sourceOf('/lunch.jpg'))
  expect(result.current).toBeUndefined()
  // Index 2, because lunch, dinner and lunch again each started a download. Dinner's is never
  // answered and creates no address, so the new one is "blob:2".
  await act(async () => answers[2]!())
  expect(result.current).toEqual({ uri: 'blob:2' })
  expect([...validAddresses]).toEqual(['blob:2'])
})
