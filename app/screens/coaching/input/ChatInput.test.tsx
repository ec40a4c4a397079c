import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as actionSheet from '@zelto/platform/actionSheet'
import * as dialogs from '@zelto/platform/dialogs'
import * as permissions from '@zelto/platform/permissions'
import * as pictures from '@zelto/platform/pictures'
import { noop } from '@zelto/utils/noop'
import { type CareTeamAnswer } from '@zelto/wire/carePlan'
import { type ComponentProps, useState } from 'react'
import { Dimensions, Keyboard, View } from 'react-native'
import { logout } from '../../../actions/session/logout'
import { loginErrorHandler } from '../../../actions/statusHandlers'
import { type AsyncAction } from '../../../store/actions'
import { getUserCareTeamSuccess } from '../../../store/creators/carePlan'
import { PlanDefinitionName } from '../../../store/plans'
import { initialUserState } from '../../../store/slices/user'
import { type UserSliceState } from '../../../store/userState'
import { renderScreen } from '../../../testing/renderScreen'
import { CoachingScreenContext } from '../CoachingScreenContext'
import ChatInput from './ChatInput'

const ANA = { fullname: 'Ana Rivera' }
const BEN = { fullname: 'Ben Okafor' }

const allowReset = jest.fn()
const send = jest.fn()
interface Options extends Partial<ComponentProps<typeof ChatInput>> {
  /** The message that waits. */
  body?: string | null
}

/**
 * Holds the options as state, so that a test can change them without mounting the box anew. The
 * `onChange` of the outer view is only a handle for `change`. New options replace the old ones as
 * a whole: `change({ disabled: true })` also sets `body` back to null.
 */
const Input = (first: Options) => {
  const [{ body = null, ...props }, setOptions] = useState(first)
  return (
    <CoachingScreenContext
      value={{
        body,
        allowSubTabToResetWhenComponentDisappears: true,
        setAllowSubTabToResetWhenComponentDisappears: allowReset,
      }}
    >
      <View testID="chat" {...{ onChange: setOptions }}>
        <ChatInput displayCoachBanner sendChatMessage={send} {...props} />
      </View>
    </CoachingScreenContext>
  )
}

const show = (options: Options = {}, user: Partial<UserSliceState> = {}) =>
  renderScreen(<Input {...options} />, {
    state: { user: { ...initialUserState, accountType: 'patient', ...user } },
  })

const change = (options: Options) => fireEvent(screen.getByTestId('chat'), 'change', options)
const text = () => screen.getByTestId('message-input').props.value
const type = (typed: string) => fireEvent.changeText(screen.getByTestId('message-input'), typed)
const press = (id: string) => fireEvent.press(screen.getByTestId(id))

// `send` and `allowReset` are shared by all tests, and their calls would otherwise add up from one
// test to the next.
beforeEach(() => jest.clearAllMocks())
afterEach(() => jest.restoreAllMocks())

test('a text is sent as it is, and the box is empty at once', () => {
  show()
  // The box is still empty and there is no photo, so this press must not show up in the calls
  // below.
  press('send-button')
  for (const typed of ['Good morning', '   ']) {
    type(typed)
    press('send-button')
    expect(text()).toBe('')
  }
  // Spaces count as a text, because only an empty one is held back, and they arrive untrimmed.
  expect(send.mock.calls).toEqual([
    ['Good morning', expect.any(Date), null],
    ['   ', expect.any(Date), null],
  ])
})

test('a photo goes together with all that was typed until it came', async () => {
  // Index 1 leads to the photo library here, while index 0 in the cases below opens the camera and
  // 2 closes the sheet.
  jest.spyOn(actionSheet, 'showActionSheet').mockResolvedValue(1)
  jest.spyOn(permissions, 'askPermission').mockResolvedValue('limited')
  // The promise stays open until the test calls `choose`, which leaves time to type while the
  // library is open.
  let choose: (picked: pictures.PickedPictures) => void = noop
  jest.spyOn(pictures, 'choosePicture').mockReturnValue(new Promise(resolve => (choose = resolve)))
  show()
  type('My')
  press('camera-button')
  await waitFor(() => expect(pictures.choosePicture).toHaveBeenCalled())
  // The reset is still blocked, because the `finally` of the camera button runs only after the
  // photo has been handled.
  expect(allowReset.mock.calls).toEqual([[false]])
  // The text is read when the photo arrives, not when the button is pressed, so 'My lunch' is sent
  // rather than 'My'.
  type('My lunch')
  await act(async () => choose({ assets: [{ uri: 'file:///lunch.jpg' }] }))
  expect(send.mock.calls).toEqual([['My lunch', expect.any(Date), 'file:///lunch.jpg']])
  expect(text()).toBe('')
  expect(allowReset.mock.calls).toEqual([[false], [true]])
})

test.each<[string, number, permissions.PermissionAnswer, pictures.PickedPictures]>([
  ['a closed sheet', 2, 'granted', {}],
  ['a refused permission', 0, 'refused', {}],
  ['a closed camera', 0, 'granted', { didCancel: true }],
  ['an error', 0, 'granted', { errorCode: 'others' }],
])('%s keeps the text, and the screen may reset again', async (_, index, answer, picked) => {
  jest.spyOn(dialogs, 'alert').mockReturnValue()
  jest.spyOn(actionSheet, 'showActionSheet').mockResolvedValue(index)
  jest.spyOn(permissions, 'askPermission').mockResolvedValue(answer)
  jest.spyOn(pictures, 'takePicture').mockResolvedValue(picked)
  show()
  type('My lunch')
  press('camera-button')
  // The `true` comes last, from the `finally`. Waiting for it makes sure that the choice has ended
  // before the next lines check that nothing was sent.
  await waitFor(() => expect(allowReset.mock.calls).toEqual([[false], [true]]))
  expect(send).not.toHaveBeenCalled()
  expect(text()).toBe('My lunch')
})

test('a message that waits fills the box, and replaces another one, but never what was typed', () => {
  show({ body: 'How do I pair my meter?' })
  expect(screen.getByTestId('message-input').props.autoFocus).toBe(true)
  // A null suggestion is ignored, so the text that came with the earlier one stays.
  change({ body: null })
  expect(text()).toBe('How do I pair my meter?')
  // Each suggestion replaces the one before, since nobody has edited it. The null in between
  // doesn't make the box forget which text it had inserted.
  for (const body of ['When do I measure?', null, 'Where are my supplies?']) change({ body })
  expect(text()).toBe('Where are my supplies?')
  type('Where are my strips?')
  // The text now differs from the last inserted suggestion, so it counts as typed and stays.
  change({ body: 'How do I pair my meter?' })
  expect(text()).toBe('Where are my strips?')
  press('send-button')
  expect(text()).toBe('')
  // Sending has emptied the box, and an empty text gives way to a suggestion again.
  change({ body: 'What can I eat?' })
  expect(text()).toBe('What can I eat?')
})

test('a text that the end of a session has cut off waits for its writer, unless they log out', async () => {
  // Opens the box as the given user, adds `typed` to what is there, ends the session with `end`
  // and closes the screen. Returns the text that was there at first.
  const foundBy = async (userId: number, end: AsyncAction<Promise<void>>, typed = '') => {
    const { store } = show({}, { userId })
    const found = text()
    type(found + typed)
    await act(() => store.dispatch(end))
    screen.unmount()
    return found
  }
  // User 1 leaves 'I feel'. User 2 finds nothing, and their logout doesn't touch the draft of user
  // 1, who adds ' dizzy' and finds the whole text the next time.
  await foundBy(1, loginErrorHandler(401), 'I feel')
  expect(await foundBy(2, logout())).toBe('')
  expect(await foundBy(1, loginErrorHandler(429), ' dizzy')).toBe('I feel')
  expect(await foundBy(1, loginErrorHandler(401))).toBe('I feel dizzy')
  // Before they have come back to the field.
  const { store } = renderScreen(<View />, { state: { user: { ...initialUserState, userId: 1 } } })
  // No box is mounted here, so the logout itself has to remove the draft 'I feel dizzy'.
  await act(() => store.dispatch(logout()))
  screen.unmount()
  expect(await foundBy(1, logout())).toBe('')
})

test('a message that waited is gone when the box opens again, unless somebody has changed it', () => {
  const openWith = (body: string) => {
    screen.unmount()
    show({ body }, { userId: 3 })
    return text()
  }
  show({ body: 'How do I pair my meter?' }, { userId: 3 })
  // The first suggestion was left unchanged and therefore not saved as a draft, so it doesn't keep
  // the new one out.
  expect(openWith('Where are my supplies?')).toBe('Where are my supplies?')
  type('Where are my strips?')
  // The edited text was saved as a draft, which goes before a suggestion when the box opens.
  expect(openWith('What can I eat?')).toBe('Where are my strips?')
})

test('while an option has to be chosen nobody can write or send, and what was typed comes back', () => {
  show()
  type('Good morning')
  change({ disabled: true })
  screen.getByText('Select an option above to continue')
  // The input is still mounted, but hidden, and the query skips hidden elements. Its text is a
  // state that survives this.
  expect(screen.queryByTestId('message-input')).toBeNull()
  press('send-button')
  press('camera-button')
  expect(send).not.toHaveBeenCalled()
  expect(allowReset).not.toHaveBeenCalled()
  change({ disabled: false })
  expect(text()).toBe('Good morning')
})

test('the keyboard takes the place of the coach, and its button that of the camera', () => {
  // Collects the keyboard listeners by event name, so that the test can play the keyboard.
  // `remove` deletes the entry, and the empty object at the end shows that unmounting has removed
  // them all.
  const listeners: Record<string, () => void> = {}
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners[event] = listener as () => void
    return { remove: () => delete listeners[event] } as never
  })
  const { store } = show()
  act(() => void store.dispatch(getUserCareTeamSuccess({ permanent_coach: ANA })))
  screen.getByText('Ana Rivera')
  act(() => listeners.keyboardWillShow!())
  expect(screen.queryByTestId('camera-button')).toBeNull()
  // The press alone changes nothing in the bar here. The camera and the coach come back with the
  // hide event that follows.
  press('keyboard-button')
  act(() => listeners.keyboardWillHide!())
  screen.getByTestId('camera-button')
  screen.getByText('Ana Rivera')
  screen.unmount()
  expect(listeners).toEqual({})
})

test('in a low window the coach makes room for the messages, but not with applicants, who reach their care team only there', () => {
  const window = Dimensions.get('window')
  // Has to come before the rendering, which reads the height of the window.
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...window, height: 390 })
  const isCoachShown = (accountType: 'patient' | 'applicant') => {
    const { store } = show({}, { accountType })
    act(() => void store.dispatch(getUserCareTeamSuccess({ permanent_coach: ANA })))
    const isShown = !!screen.queryByText('Ana Rivera')
    screen.unmount()
    return isShown
  }
  expect([isCoachShown('patient'), isCoachShown('applicant')]).toEqual([false, true])
})

const DIABETES = { currentPlanDefinition: { name: { value: PlanDefinitionName.DiabetesManagement } } }

test.each<[string, Partial<UserSliceState>, CareTeamAnswer | undefined, string[]]>([
  [
    'a patient',
    {},
    { permanent_coach: ANA },
    ['Message Ana...', 'Ana Rivera', 'Current Coach', 'See care team'],
  ],
  [
    'a patient of a covering coach',
    DIABETES,
    { permanent_coach: ANA, covering_coach: BEN },
    ['Message Ben...', 'Ben Okafor'],
  ],
  [
    'a patient whose covering coach has no name',
    DIABETES,
    { permanent_coach: ANA, covering_coach: { fullname: '' } },
    ['Message Ana...', 'Ana Rivera'],
  ],
  ['a patient without a coach', {}, { permanent_coach: null }, ['Message your coach...']],
  ['a patient before the first load', {}, undefined, ['Message your coach...']],
  [
    'an applicant',
    { accountType: 'applicant' },
    { permanent_coach: ANA },
    ['Send a message', 'Ana Rivera', 'Enrollment Advisor', 'About your care team'],
  ],
])('%s reads who answers', (_, user, team, expected) => {
  const { store } = show({}, user)
  // Without an answer nothing is dispatched, and the store stays as it is before the first load.
  if (team) act(() => void store.dispatch(getUserCareTeamSuccess(team)))
  // Holds the texts of all cases, so that each case also checks that the others are absent. The
  // filter keeps this order, and the expected texts have to follow it.
  const all = [
    'Message Ana...',
    'Message Ben...',
    'Message your coach...',
    'Send a message',
    'Ana Rivera',
    'Ben Okafor',
    'Current Coach',
    'Enrollment Advisor',
    'See care team',
    'About your care team',
  ]
  // The placeholder is found by its label, since the box uses the same words for both.
  const isShown = (words: string) => !!(screen.queryByText(words) ?? screen.queryByLabelText(words))
  expect(all.filter(isShown)).toEqual(expected)
  expect(!!screen.queryByTestId('applicant-placeholder')).toBe(user.accountType === 'applicant')
})
