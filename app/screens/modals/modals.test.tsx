/*
 * Opens the two general modals in a real `ShellView` and checks what their callers and the router
 * are told. Before each test the components are registered, the shell is rendered and a root is
 * set, in this order, so that `open` has something to put a modal on. Changes to the navigation go
 * through `run`, so that React has applied them before the next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { dismissModal, registerComponents, setRoot, showModal } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { Text } from 'react-native'
import { layoutOf, screen as node } from '../../navigation/rootLayout'
import { NavigationRouter } from '../../navigation/router'
import {
  BASIC_MODAL_ID,
  INFO_MODAL_ID,
  type ScreenId,
  TEXT_BUTTON,
  TODAY_SCREEN_ID,
} from '../../navigation/screenIds'
import { within } from '../../registration/within'
import { StoreAndContext } from '../../registration/wrappers'
import { testStore } from '../../testing/testStore'
import BasicModal from './BasicModal'
import InfoModal from './InfoModal'
import TextButtonComponent from './TextButtonComponent'

const tellRouter = jest.spyOn(NavigationRouter, 'updateCurrentModal')
/**
 * The asynchronous `act` also lets pending promises finish. `void` drops the result of `change`,
 * so callers may return anything.
 */
const run = (change: () => unknown) => act(async () => void change())

beforeEach(async () => {
  jest.clearAllMocks()
  testStore()
  // Each component gets the store and context around it, as the modals and the button of the top
  // bar are rendered apart from each other.
  registerComponents({
    TodayScreen: () => null,
    BasicModal: within(StoreAndContext, BasicModal),
    InfoModal: within(StoreAndContext, InfoModal),
    [TEXT_BUTTON]: within(StoreAndContext, TextButtonComponent),
  })
  render(<ShellView />)
  await run(() => setRoot(layoutOf(node(TODAY_SCREEN_ID))))
})

const open = (id: ScreenId, props: object) =>
  run(() => showModal({ stack: { children: [node(id, { children: <Text>Content</Text>, ...props })] } }))

test.each([
  ['basic', BASIC_MODAL_ID, 'onCloseModal'],
  ['info', INFO_MODAL_ID, 'onDismiss'],
] as const)(
  'the %s modal tells its caller once that it was closed, by button or by code',
  async (_, id, name) => {
    const onClosed = jest.fn()
    await open(id, { [name]: onClosed })
    screen.getByText('Content')
    // While the modal is open, the router's last call holds its id. After closing, the last call
    // has no arguments, which is the empty list below.
    expect(tellRouter.mock.lastCall).toEqual([id])
    await run(() => fireEvent.press(screen.getByRole('button', { name: 'Close' })))
    expect(onClosed).toHaveBeenCalledTimes(1)
    expect(tellRouter.mock.lastCall).toEqual([])
    await open(id, { [name]: onClosed })
    await run(() => dismissModal(id))
    // The same mock counts both rounds: one call for the button, and one more for `dismissModal`
    // called from code.
    expect(onClosed).toHaveBeenCalledTimes(2)
    expect(screen.queryByText('Content')).toBeNull()
  },
)

test('the basic modal shows its title, and leaves the router alone if it is told to', async () => {
  await open(BASIC_MODAL_ID, { titleText: 'Your order', useNavigationModalHook: false })
  screen.getByRole('heading', { name: 'Your order' })
  expect(tellRouter).not.toHaveBeenCalled()
})
