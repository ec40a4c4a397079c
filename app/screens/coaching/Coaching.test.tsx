/*
 * Runs the coaching screen inside the tab shell with the router, and checks which of its two pages
 * is on top after links, presses and returns. `start` prepares the answers, the store and the
 * root, and renders the shell. The tests then move with `go` and read the result with `page` and
 * `isChatVisible`. Two more tests cover a message that a link hands over and topics whose first
 * load fails.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { registerComponents, type ScreenProps } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { selectFullLoggedInRoot } from '../../navigation/patientRoot'
import { type NavigationTarget, NavigationRouter } from '../../navigation/router'
import {
  COACHING_SCREEN_NAME,
  HISTORY_SCREEN_NAME,
  MORE_SIDE_MENU_SCREEN_NAME,
  TODAY_SCREEN_NAME,
} from '../../navigation/screenIds'
import { useNavigationTab } from '../../navigation/screenTracking'
import { setRootWithPropsAndUpdateNavigationService } from '../../navigation/setRoot'
import { setHasUnreadChatMessages } from '../../store/creators/appPreferences'
import { getUserProfileSuccessGQL } from '../../store/creators/user'
import { type Answers, answerWith, refusal } from '../../testing/answers'
import { settle } from '../../testing/settle'
import { TestSession } from '../../testing/TestSession'
import { testStore } from '../../testing/testStore'
import CoachingChat from './chat/CoachingChat'
import CoachingScreen from './CoachingScreen'

// With a duration of 0, the tests have no animation to wait for.
jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: () => 0 }))

/**
 * Fills the other tabs, whose content does not matter here.
 */
const OtherScreen = ({ componentId }: ScreenProps) => {
  useNavigationTab(componentId)
  return null
}
/**
 * The shell creates the screen from its registered name, so the session has to be wrapped around
 * it inside the registered component.
 */
const Tested = (props: ScreenProps) => (
  <TestSession>
    <CoachingScreen {...props} />
  </TestSession>
)
// The wrapper is what gets registered, so it has to carry the screen's options.
Tested.options = CoachingScreen.options

/**
 * The async `act` lets updates that follow the navigation finish before the test goes on.
 */
const go = (id: string, passProps?: NavigationTarget['passProps']) =>
  act(async () => NavigationRouter.navigateTo({ id, passProps }))
/**
 * Throws unless exactly one of the two tabs is selected, so each use checks that too.
 */
const page = () => screen.getByRole('tab', { selected: true, name: /Messages|Quick Answers/ })
/**
 * Reads the prop, because `UNSAFE_getByType` throws if the chat is not mounted. A result of false
 * therefore also shows that the chat stays mounted while it is hidden.
 */
const isChatVisible = () => screen.UNSAFE_getByType(CoachingChat).props.isVisible as boolean

/** Shows a patient's tabs, with Today on top. */
const start = async (answers: Answers = {}) => {
  const store = testStore()
  // A test's own answers come last, so they can replace the empty chat.
  answerWith({ 'GET /api/v1/chat': { messages: [] }, ...answers })
  // Has to come before the root is chosen, because `selectFullLoggedInRoot` works from the store's
  // state.
  store.dispatch(getUserProfileSuccessGQL({ currentPlanDefinition: { name: { value: 'reversal' } } }))
  for (const name of [TODAY_SCREEN_NAME, HISTORY_SCREEN_NAME, MORE_SIDE_MENU_SCREEN_NAME])
    registerComponents({ [name]: OtherScreen })
  registerComponents({ [COACHING_SCREEN_NAME]: Tested })
  void setRootWithPropsAndUpdateNavigationService(selectFullLoggedInRoot(store.getState())!)
  render(<ShellView />)
  await settle()
  return store
}

test('a link turns to its page once: whoever leaves comes back to the messages', async () => {
  await start()
  await go('/coaching_resources')
  expect(page()).toHaveTextContent('Quick Answers')
  expect(isChatVisible()).toBe(false)
  await go('/history')
  // This link names no page, so the earlier one to the quick answers must not take effect again.
  await go('/coaching')
  expect(page()).toHaveTextContent('Messages')
  expect(isChatVisible()).toBe(true)

  fireEvent.press(screen.getByRole('tab', { name: 'Quick Answers' }))
  expect(isChatVisible()).toBe(false)
  // The coaching tab is already on top here, and the link still has to turn its page.
  await go('/chat')
  expect(isChatVisible()).toBe(true)
  await go('/history')
  expect(isChatVisible()).toBe(false)
})

test('unread messages are shown first, whatever the link asks for', async () => {
  const store = await start()
  act(() => void store.dispatch(setHasUnreadChatMessages(true)))
  await go('/coaching_resources')
  expect(page()).toHaveTextContent('Messages')
  expect(within(page()).getByLabelText('Unread messages')).toBeTruthy()
  // From the messages themselves it leads on.
  await go('/coaching_resources')
  expect(page()).toHaveTextContent('Quick Answers')
})

test('a message that was handed over stays in the input, and is not handed over again', async () => {
  await start()
  // The prop is read apart from the input, because the text in the input must outlive it.
  const bodyOf = () => screen.UNSAFE_getByType(CoachingScreen).props.body as string | undefined
  // Faked before the link is followed, so that the timer which clears the body is under the test's
  // control.
  jest.useFakeTimers()
  await go('/chat', { body: 'My meter does not sync' })
  expect(screen.getByDisplayValue('My meter does not sync')).toBeTruthy()
  // The body is still there after 4900 ms and gone after another 100, so it is cleared 5000 ms
  // after the handover.
  await act(async () => jest.advanceTimersByTime(4900))
  expect(bodyOf()).toBe('My meter does not sync')
  await act(async () => jest.advanceTimersByTime(100))
  expect(bodyOf()).toBeUndefined()
  expect(screen.getByDisplayValue('My meter does not sync')).toBeTruthy()
  jest.useRealTimers()
  await settle()
})

test('topics that could not be loaded ahead are loaded when their page is opened', async () => {
  const topics = [{ topic_name: 'Supplies', flows: [] }]
  // The first call is refused, and later calls return the topics.
  const load = jest.fn(() => ({ topics })).mockImplementationOnce(refusal(500, {}) as never)
  await start({ 'GET /api/v1/structured_chat/topics': load })
  await go('/chat')
  await settle()
  // The single call so far is the one that failed, so the topics found below must come from
  // another load, made once the page is open.
  expect(load).toHaveBeenCalledTimes(1)
  fireEvent.press(screen.getByRole('tab', { name: 'Quick Answers' }))
  expect(await screen.findByText('Supplies')).toBeTruthy()
})
