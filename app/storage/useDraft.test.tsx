import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { initialUserState } from '../store/slices/user'
import { testStore } from '../testing/testStore'
import { useDraft } from './useDraft'

test('a draft counts as long as the back end has what it had when the person began to write', () => {
  const store = testStore({ user: { ...initialUserState, zeltoId: 'ana', userId: 1 } })
  const open = (stored: string) =>
    renderHook(() => useDraft('applicantPhone', stored), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    }).result
  const editor = open('1')
  act(() => editor.current.saveDraft('2'))
  expect(open('1').current.draft).toBe('2')
  expect(open('3').current.draft).toBeUndefined()
})
