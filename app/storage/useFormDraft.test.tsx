/*
 * Follows the draft of one applicant's form through closing and opening it again, with the web
 * version of the encrypted storage. Each call of `open` makes a new store and a new hook, so a
 * draft can pass from one form to the next only outside of them. Several forms of the same person
 * overlap on purpose, because a closed form can still call `onChange`.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { initialUserState } from '../store/slices/user'
import { testStore } from '../testing/testStore'
import { encryptedFlags } from './encryptedItems'
import { useFormDraft } from './useFormDraft'

jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

/**
 * Holds one object for each active warning, so that its size tells how many haven't been taken
 * back.
 */
const mockWarnings = new Set<object>()
jest.mock('@zelto/platform/closeWarning', () => ({
  warnBeforeClose: () => {
    const warning = {}
    mockWarnings.add(warning)
    return () => mockWarnings.delete(warning)
  },
}))

const typed = (city: string) => ({ typed: { 0: { city } } })

/** Opens the form of this person. */
const open = async (zeltoId: string) => {
  const store = testStore({ user: { ...initialUserState, zeltoId } })
  const hook = renderHook(() => useFormDraft(encryptedFlags.unsentAboutYou), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  // Lets the draft finish loading inside act; until then `draft` is undefined.
  await act(async () => {})
  return hook
}

test('only its writer gets a draft back, until the answers are saved', async () => {
  const first = await open('ana')
  expect(first.result.current.draft).toEqual({})
  first.result.current.onChange(() => typed('Reno'))
  // The form is closed before the writer has paused.
  first.unmount()
  expect((await open('ben')).result.current.draft).toEqual({})

  const second = await open('ana')
  expect(second.result.current.draft).toEqual(typed('Reno'))
  second.result.current.onChange(() => typed('Elko'))
  second.unmount()
  const third = await open('ana')
  third.result.current.onChange(() => typed('Ely'))
  // The answer to a save of the closed form comes late, and knows nothing of what was typed since.
  second.result.current.onChange(() => ({}))
  // Leaves time for delayed writes, so that a late one of the closed form would show in what the
  // last form loads.
  await act(() => new Promise(resolve => setTimeout(resolve, 600)))
  third.unmount()

  const last = await open('ana')
  expect(last.result.current.draft).toEqual(typed('Ely'))
  last.unmount()
  // Unlike above, no newer form has been opened since, so the late empty draft of this closed form
  // counts and "Ely" is deleted.
  last.result.current.onChange(() => ({}))
  await act(() => new Promise(resolve => setTimeout(resolve, 600)))
  expect((await open('ana')).result.current.draft).toEqual({})
})

test('a browser warns before it closes only while the open form has a draft', async () => {
  const closed = await open('eva')
  closed.unmount()
  const current = await open('eva')
  // A change that reaches a closed form must not bring up a warning, even though it leaves that
  // form with a draft.
  closed.result.current.onChange(() => typed('Reno'))
  expect(mockWarnings.size).toBe(0)
  current.result.current.onChange(() => typed('Elko'))
  expect(mockWarnings.size).toBe(1)
  current.result.current.onChange(() => ({}))
  current.unmount()
  expect(mockWarnings.size).toBe(0)
})
