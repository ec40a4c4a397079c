/*
 * Checks that `rewriteSet` rejects before it sends a patch if no fetched set has the given id.
 */
import { type RestClient } from '@zelto/components/context/clients'
import { rewriteSet } from './saveSets'

test('a set that can’t be read again isn’t replaced', async () => {
  const patch = jest.fn()
  // Only `s2` comes back, so the search for `s1` finds nothing.
  const client = { get: async () => [{ id: 's2' }], patch } as unknown as RestClient
  const set = { id: 's1' }
  await expect(rewriteSet({ client, zeltoId: 'z1', set, opened: set, mergeWith: jest.fn() })).rejects.toThrow(
    'not among',
  )
  expect(patch).not.toHaveBeenCalled()
})
