/*
 * Tests `useProfileEdit` through a real screen, the one for the preferred name, with a prepared
 * user in the store. The cases cover when "Save" is disabled, how an outdated edit is refused, and
 * how long a typed draft lives.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { logoutRequest } from '../../store/creators/auth'
import { getUserProfileSuccessGQL } from '../../store/creators/user'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import PreferredNameScreen from './PreferredNameScreen'

// With `isFetching` true, version '1' leaves "Save" enabled, while a missing version disables it.
test.each([
  ['saves while the profile is loaded once more', '1', false],
  ['waits while the profile is loaded after a failed edit', undefined, true],
])('the editor of a field %s', (_name, versionId, disabled) => {
  const user = { ...initialUserState, userId: 7, isFetching: true, versionId }
  renderScreen(<PreferredNameScreen componentId="/preferred_name" />, { state: { user } })
  expect(screen.getByRole('button', { name: 'Save', disabled })).toBeTruthy()
})

test('an open editor doesn’t replace what another device has saved meanwhile', async () => {
  const user = { ...initialUserState, userId: 7, versionId: '1', nickname: 'Jo' }
  const { store, requests } = renderScreen(<PreferredNameScreen componentId="/preferred_name" />, {
    state: { user },
  })
  fireEvent.changeText(screen.getByDisplayValue('Jo'), 'Joe')
  // The stored name goes from 'Jo' to 'Jordan' under the open editor. 'Jordan' equals neither the
  // initial 'Jo' nor the typed 'Joe', so the edit counts as outdated.
  act(() => void store.dispatch(getUserProfileSuccessGQL({ userId: 7, versionId: '2', nickname: 'Jordan' })))
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await settle()
  expect(requests).not.toHaveBeenCalled()
  expect(store.getState().alerts.errors).toHaveLength(1)
})

test('what somebody typed when the session ended by itself comes back once, unless they save it', async () => {
  const open = () =>
    renderScreen(<PreferredNameScreen componentId="/preferred_name" />, {
      state: { user: { ...initialUserState, userId: 8, versionId: '1', nickname: 'Jo' } },
    })
  const { store } = open()
  fireEvent.changeText(screen.getByDisplayValue('Jo'), 'Joe')
  // The logout must come before the unmount, or leaving would count as the person's choice and
  // drop the draft.
  act(() => void store.dispatch(logoutRequest()))
  screen.unmount()

  open()
  // `getByDisplayValue` throws if 'Joe' is missing, so this line is itself the check.
  screen.getByDisplayValue('Joe')
  // Whoever goes back doesn't want it.
  screen.unmount()
  open()
  expect(screen.queryByDisplayValue('Joe')).toBeNull()
})
