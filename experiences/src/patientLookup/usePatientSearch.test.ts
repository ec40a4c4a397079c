import { act, renderHook } from '@testing-library/react-native'
import { type RestClient } from '@zelto/components/context/clients'
import { type IdentityUser } from '@zelto/wire/identity'
import { usePatientSearch } from './usePatientSearch'

test.each([
  ['O’Brien', 'obrien', true],
  ['OBrien', "o'brien", true],
  ['Smith-Jones', 'smith jones', true],
  ['De La Cruz', 'delacruz', true],
  ['St. John', 'st john', true],
  ['Lucía', ' Luci', true],
  ['Smith', 'smith jones', false],
  [undefined, '', true],
  [undefined, 'a', false],
])('%s is found by "%s": %s', async (last_name, typedName, isFound) => {
  const client = { get: async () => [{ zelto_id: 'z1', last_name }] } as unknown as RestClient
  const onFound = jest.fn<void, [IdentityUser[]]>()
  const { result } = renderHook(() => usePatientSearch({ client, onFound }))
  const search = { identifier: '1966-08-30', firstName: '', lastName: typedName }
  await act(() => result.current.startSearch(search))
  expect(onFound.mock.lastCall![0]).toHaveLength(isFound ? 1 : 0)
})
