/*
 * Checks when a saved response opens its modal: once per question, again after a restart, and not
 * when it is over a day old. Each test builds its own store, saves a response or writes it to
 * storage, then dispatches `openUnreadResponses` and counts calls to the mocked navigation.
 */
import { navigateToBiomarkerResponseModal } from '../../navigation/biomarkerModals'
import { encryptedFlags, setEncryptedItem } from '../../storage/encryptedItems'
import { initialUserState } from '../../store/slices/user'
import { testStore } from '../../testing/testStore'
import { saveUnreadResponse, openUnreadResponses } from './unreadResponses'

jest.mock('../../navigation/biomarkerModals')
jest.mock('@zelto/platform/encryptedStorage', () =>
  jest.requireActual('@zelto/platform/encryptedStorage/index.web'),
)

const [ANA, BEN] = [1, 2]
const question = { location: '/reflection_modal', passProps: { reflectionTemplate: { key: 'low' } } }

test('a question that waits for its form to close is asked once, also if the app begins anew meanwhile', async () => {
  const { dispatch } = testStore({ user: { ...initialUserState, userId: ANA } })
  const badge = saveUnreadResponse(ANA, {
    location: '/universal_achievement',
    passProps: { achievement: 'a' },
  })
  // The spread makes a second object with equal content. Discarding the first must leave this one,
  // or nothing would open below.
  const [first, second] = [saveUnreadResponse(ANA, question), saveUnreadResponse(ANA, { ...question })]
  expect([badge.discard(), first.discard()]).toEqual([true, true])
  await dispatch(openUnreadResponses())
  expect(navigateToBiomarkerResponseModal).toHaveBeenCalledTimes(1)
  // Already opened, so there is nothing left to take back.
  expect(second.discard()).toBe(false)
  await dispatch(openUnreadResponses())
  expect(navigateToBiomarkerResponseModal).toHaveBeenCalledTimes(1)
})

test('a question that was open when the app ended is asked again', async () => {
  const { dispatch } = testStore({ user: { ...initialUserState, userId: BEN } })
  const opened = jest.mocked(navigateToBiomarkerResponseModal).mockClear()
  // Written straight to storage, as an earlier run would have left it, with a fresh `since` so
  // that age plays no part.
  await setEncryptedItem(encryptedFlags.unreadResponses, [{ response: question, since: Date.now() }], BEN)
  await dispatch(openUnreadResponses())
  expect(opened.mock.calls).toEqual([[question]])
})

test('nobody is asked about the symptoms of another day', async () => {
  const { dispatch } = testStore({ user: { ...initialUserState, userId: ANA } })
  const opened = jest.mocked(navigateToBiomarkerResponseModal).mockClear()
  const now = jest.spyOn(Date, 'now')
  // The count adds up over both rounds: 23 hours opens the question, and 25 hours must add no
  // call, so it stays at 1.
  for (const [hours, times] of [
    [23, 1],
    [25, 1],
  ] as const) {
    now.mockReturnValue(0)
    saveUnreadResponse(ANA, question)
    now.mockReturnValue(hours * 3_600_000)
    await dispatch(openUnreadResponses())
    expect(opened).toHaveBeenCalledTimes(times)
  }
  now.mockRestore()
})
