/*
 * Checks which typed names keep a person in the search result, by running the hook with a client
 * that returns the same single user for any request.
 */
import { act, renderHook } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { type IdentityUser } from '@zelto/wire/identity'
import { usePatientSearch } from './usePatientSearch'

// Each row has a first name, a last name, the typed text and whether it fits. "Kit Brook" fits
// through the usual name, while "smith jones" fails because no name contains "jones".
test.each([
  ['Sam', 'O’Brien', 'obrien', true],
  ['Sam', 'OBrien', "o'brien", true],
  ['Sam', 'Smith-Jones', 'smith jones', true],
  ['Sam', 'De La Cruz', 'delacruz', true],
  ['Sam', 'St. John', 'st john', true],
  ['Lucía', 'Hill', ' Luci', true],
  ['Casey', 'Brook', 'Casey Brook', true],
  ['Casey', 'Brook', 'Brook, Casey', true],
  ['Casey', 'Brook', 'Kit Brook', true],
  ['Casey', 'Brook', 'Casey Lake', false],
  ['Sam', 'Smith', 'smith jones', false],
  [undefined, undefined, '', true],
  [undefined, undefined, 'a', false],
])('%s %s, called Kit, is found by "%s": %s', async (first_name, last_name, names, isFound) => {
  const user: IdentityUser = { zelto_id: 'z1', first_name, last_name, usual_name: 'Kit' }
  const client = { get: async () => [user] } as unknown as RestClient
  const onFound = jest.fn<void, [IdentityUser[]]>()
  const { result } = renderHook(() => usePatientSearch({ client, onFound }))
  await act(() => result.current.startSearch({ identifier: '1966-08-30', names }))
  // `onFound` is also called with an empty list. A search that threw would leave no last call, so
  // it can't pass for "not found".
  expect(onFound.mock.lastCall![0]).toHaveLength(isFound ? 1 : 0)
})
