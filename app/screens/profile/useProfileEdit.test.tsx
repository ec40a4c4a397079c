import { screen } from '@testing-library/react-native'
import { initialUserState } from '../../store/slices/user'
import { renderScreen } from '../../testing/renderScreen'
import PreferredNameScreen from './PreferredNameScreen'

test.each([
  ['saves while the profile is loaded once more', '1', false],
  ['waits while the profile is loaded after a failed edit', undefined, true],
])('the editor of a field %s', (_name, versionId, disabled) => {
  const user = { ...initialUserState, userId: 7, isFetching: true, versionId }
  renderScreen(<PreferredNameScreen componentId="/preferred_name" />, { state: { user } })
  expect(screen.getByRole('button', { name: 'Save', disabled })).toBeTruthy()
})
