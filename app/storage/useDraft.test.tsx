/*
 * Checks how long a draft of `useDraft` lives: against a changed value of the back end, a restart
 * of the app and both ways in which a session ends. The hooks share the drafts module of this
 * file, while a restart is played by a second, isolated copy of that module. What both copies have
 * in common is the map that replaces the encrypted storage, so whatever the second one finds must
 * have been stored.
 */
import { act, renderHook } from '@testing-library/react-native'
import { controlAppState } from '@zelto/platform/appState/testing'
import { Provider } from 'react-redux'
import { type CleanupEvent, logoutCleanups } from '../api/logoutCleanups'
import { initialUserState } from '../store/slices/user'
import { settle } from '../testing/settle'
import { testStore } from '../testing/testStore'
import type * as drafts from './drafts'
import { type Field, useDraft } from './useDraft'

const mockTexts = new Map<string, string>()
jest.mock('@zelto/platform/encryptedStorage', () => ({
  encryptedStorage: {
    getItem: async (name: string) => mockTexts.get(name) ?? null,
    setItem: async (name: string, text: string) => void mockTexts.set(name, text),
    removeItem: async (name: string) => void mockTexts.delete(name),
  },
}))

test('a draft counts as long as the back end has what it had when the person began to write', () => {
  const store = testStore({ user: { ...initialUserState, zeltoId: 'ana', userId: 1 } })
  const open = (stored: string) =>
    renderHook(() => useDraft('applicantPhone', stored), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    }).result
  const editor = open('1')
  act(() => editor.current.saveDraft('2'))
  expect(open('1').current.draft).toBe('2')
  // The draft "2" was written over "1". A back end that now has "3" was changed elsewhere, so the
  // draft is outdated.
  expect(open('3').current.draft).toBeUndefined()
})

test('a long text outlasts the app for its writer, until it is sent or they log out', async () => {
  const changeAppState = controlAppState()
  const store = testStore({ user: { ...initialUserState, userId: 1 } })
  const open = (field: Field) =>
    renderHook(() => useDraft(field), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    })
  const endSession = (reason: CleanupEvent['reason']) =>
    Promise.all(logoutCleanups().map(cleanUp => cleanUp({ reason, person: 1 })))
  const afterRestart = async (person: number | string, zeltoId: string | null = null) => {
    await settle()
    let found: unknown[] = []
    // The isolated registry gives a drafts module with empty memory, without disturbing the one
    // that the open hooks use.
    await jest.isolateModulesAsync(async () => {
      const { getDraft, loadLastingDrafts }: typeof drafts = require('./drafts')
      await loadLastingDrafts(person, zeltoId)
      found = ['chatMessage', 'personalNote'].map(name => getDraft(person, name))
    })
    return found
  }

  const message = open('chatMessage').result.current
  const note = open('personalNote')
  message.saveDraft('Since Monday')
  note.result.current.saveDraft('Two eggs')
  // Both fields are still open, so the drafts are stored by their listeners to the app state, not
  // by an unmount.
  changeAppState('background')
  expect(await afterRestart(1)).toEqual(['Since Monday', 'Two eggs'])
  expect(await afterRestart(2)).toEqual([undefined, undefined])
  // Whoever becomes a patient has written as an applicant before.
  mockTexts.set('lastingDraftsana', mockTexts.get('lastingDrafts1')!)
  // Person 3 has stored nothing under the new id. The drafts are found by the id "ana", under
  // which the copied text was put.
  expect(await afterRestart(3, 'ana')).toEqual(['Since Monday', 'Two eggs'])

  // The message is sent, and the end of the session closes the field of the note.
  message.saveDraft('')
  note.result.current.saveDraft('Two eggs and toast')
  // The effect's cleanup stores the person's drafts as the field closes. The field of the message
  // stays open, and its emptied draft must be gone from the device as well.
  note.unmount()
  await endSession('end')
  expect(await afterRestart(1)).toEqual([undefined, 'Two eggs and toast'])
  await endSession('logout')
  expect(await afterRestart(1)).toEqual([undefined, undefined])
})
