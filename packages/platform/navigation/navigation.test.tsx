/*
 * Renders the shell of the app in Jest, changes it through the navigation functions that screens
 * use, and checks the texts on screen and the events that the shell sends. Small builders make the
 * layouts, `show` renders the shell and sets the root, and `run` applies a later change and lets
 * React finish before the next check. The ids of visible pages come from two listeners that fill
 * one shared set, so a wrong or missing event fails a test even if the right page is drawn. That
 * set, the shell's state and the mount counter outlive a test, and are reset before the next one.
 * Tests with fake timers or another platform put the real ones back at their end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { memo, useEffect, useState } from 'react'
import { DeviceEventEmitter, Keyboard, Platform, Pressable, StyleSheet, Text } from 'react-native'
import { ScreenStackItem } from 'react-native-screens'
import {
  type ComponentNode,
  dismissAllModals,
  dismissModal,
  dismissOverlay,
  type LayoutNode,
  mergeOptions,
  onAppLaunched,
  onHardwareBack,
  onShellEvent,
  type Options,
  pop,
  popTo,
  popToRoot,
  push,
  registerComponents,
  registerLazyComponent,
  type ScreenProps,
  setRoot,
  setStackRoot,
  showModal,
  showOverlay,
  updateProps,
  useAppeared,
  useBusyScreen,
  useClosed,
  useDismissed,
  useIsUsable,
  useIsVisible,
} from '.'
import { onBackOrArrow } from '../backButton'
import { incomingLinks } from '../incomingLinks'
import { AppWindow } from './AppWindow'
import { TAB_BAR_HEIGHT } from './constants'
import { DoublePressShield } from './DoublePressShield'
import { goBack } from './goBack'
import { EMPTY_STATE } from './model/items'
import { shellState } from './shellState'
import { ShellView } from './ShellView'

type PageProps = ScreenProps & { note?: string; onPress?: () => void }

/**
 * Numbers the mounts of `Page` within a test. The number ends up in the page's text, which lets a
 * test tell a page that kept its state from one that was mounted again.
 */
let mounts = 0
const Page = ({ componentId, note, onPress }: PageProps) => {
  // The initializer runs when the component mounts and not when it renders again. A page that gets
  // new props therefore keeps its number, while a remounted one gets a higher one.
  const [mount] = useState(() => ++mounts)
  return (
    <Pressable role="button" onPress={onPress}>
      <Text>{[componentId, note, `#${mount}`].filter(Boolean).join(' ')}</Text>
    </Pressable>
  )
}
// Options that belong to the component rather than to the layout. The title is shown unless the
// layout gives its own, and for lazily loaded code it also shows that the options were read after
// loading.
Page.options = { topBar: { title: { text: 'Static title' } } } satisfies Options

const page = (id: string, passProps?: object, options?: Options): ComponentNode => ({
  component: { id, name: 'Page', passProps: { ...passProps }, options },
})
const stack = (id: string, ...children: ComponentNode[]) => ({ stack: { id, children } })
/**
 * Uses the id of each stack as the text of its tab, so tests find a tab by role and that name. The
 * test of the hardware back button depends on `hardwareBack: 'previous'` for its step from the
 * second tab to the first.
 */
const tabs = (...children: ReturnType<typeof stack>[]) => ({
  bottomTabs: {
    id: 'tabs',
    children: children.map(({ stack: each }) => ({
      stack: { ...each, options: { bottomTab: { text: each.id, hardwareBack: 'previous' as const } } },
    })),
  },
})

/** The ids of the visible pages, according to the events. */
const visible = new Set<string>()
// These two listeners stay registered for the whole run. As they fill a set of ids, two screens
// with the same id can't be told apart here, and the test about those records its own events.
onShellEvent('appeared', ({ componentId }) => visible.add(componentId))
onShellEvent('disappeared', ({ componentId }) => visible.delete(componentId))
/**
 * Sorted, so that expectations don't depend on the order in which pages appeared: an open menu
 * next to page a gives ['a', 'menu'].
 */
const visibleIds = () => [...visible].toSorted()

const show = async (root: LayoutNode) => {
  render(<ShellView />)
  await act(async () => void setRoot({ root }))
}
/**
 * `void` drops the result of the change, so `act` doesn't wait for a promise that an operation
 * returns. Tests that check such a promise call `act` themselves.
 */
const run = (change: () => unknown) => act(async () => void change())

// With the counter back at 0, the first page that a test mounts is #1. Expected texts such as 'b
// kept #2' rely on that.
beforeEach(() => {
  registerComponents({ Page })
  shellState.set(EMPTY_STATE)
  visible.clear()
  mounts = 0
})

test('a pushed screen gets its props and title, and pop removes it, but not the first screen', async () => {
  const onPress = jest.fn()
  await show(stack('s', page('a')))
  await run(() => push('a', page('b', { onPress }, { topBar: { title: { text: 'Own title' } } })))
  fireEvent.press(screen.getByText(/^b/))
  expect(onPress).toHaveBeenCalled()
  screen.getByText('Own title')
  expect(visibleIds()).toEqual(['b'])

  fireEvent.press(screen.getByLabelText('Back'))
  // The arrow has already removed b, so a is the last screen on the stack. `withoutTopScreen`
  // returns the same array for a single screen, and the state stays as it is.
  await run(() => pop('s'))
  screen.getByText('Static title')
  expect(visibleIds()).toEqual(['a'])
})

test('the arrow above a screen closes it only if the screen doesn’t use the press itself', async () => {
  await show(stack('s', page('a')))
  await run(() => push('a', page('b')))
  // A handler that returns true uses up the press, so b stays open. Once it is released, the same
  // arrow closes b.
  const release = onBackOrArrow(() => true)
  fireEvent.press(screen.getByLabelText('Back'))
  expect(visibleIds()).toEqual(['b'])
  release()
  await run(() => fireEvent.press(screen.getByLabelText('Back')))
  expect(visibleIds()).toEqual(['a'])
})

test('the keyboard closes with its page, but not for a banner, nor after a swipe back', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  /** How often the keyboard was closed. */
  const closings = async (change: () => unknown) => {
    // Clears the earlier calls, so that the count belongs to this change alone.
    dismiss.mockClear()
    await run(change)
    return dismiss.mock.calls.length
  }
  await show(tabs(stack('s', page('a')), stack('t', page('b'))))
  expect(await closings(() => showOverlay(page('banner')))).toBe(0)
  expect(await closings(() => push('a', page('c')))).toBe(1)
  // Calls what react-native-screens calls after a native swipe. The last item in the tree is page
  // c, because the second tab hasn't been selected yet and so has no items of its own.
  expect(await closings(() => screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)!.props.onDismissed())).toBe(
    0,
  )
  // Not an exact match, as the banner from the first step is still visible too.
  expect(visibleIds()).toContain('a')
  expect(await closings(() => showModal(page('modal')))).toBe(1)
  expect(await closings(goBack)).toBe(1)
  expect(await closings(() => mergeOptions('tabs', { bottomTabs: { currentTabId: 't' } }))).toBe(1)
})

test('each page that comes to the top is shielded from a double press, but not after a swipe back', async () => {
  jest.useFakeTimers()
  await show(stack('s', page('a')))
  const swipeBack = () => screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)!.props.onDismissed()
  // The rows build on each other: the stack goes from a to b, back to a, to c, and back to a.
  // Changing their order changes the expected top page.
  for (const [change, top, isShielded] of [
    [() => push('a', page('b')), 'b', true],
    [swipeBack, 'a', false],
    [() => push('a', page('c')), 'c', true],
    [() => pop('s'), 'a', true],
  ] as const) {
    // By then no shield is left.
    await run(() => jest.advanceTimersByTime(1000))
    await run(change)
    const shields = screen.UNSAFE_getAllByType(DoublePressShield)
    // `children` is what the shield has rendered. One that renders nothing has an empty list and
    // counts as no shield, though its element is still in the tree.
    expect([visibleIds(), shields.some(({ children }) => children.length)]).toEqual([[top], isShielded])
  }
  jest.useRealTimers()
})

test('on an iPhone a swipe closes what comes from the side, and never what opens meanwhile', async () => {
  await show(stack('s', page('a')))
  for (const fromSide of [false, true]) await run(() => showModal(page('m', {}, { modal: { fromSide } })))
  const items = () => screen.UNSAFE_getAllByType(ScreenStackItem)
  expect(items().map(({ props }) => !!props.gestureEnabled)).toEqual([false, true, false, true])
  await run(() => dismissAllModals())
  await run(() => push('a', page('b')))
  // Keeps hold of the item of b, and reports its swipe only after c has been pushed. This must
  // remove b from under c, and not the screen that is on top by then. The stack goes from a, b, c
  // to a, c, which is why going back once ends at a.
  const swiped = items().at(-1)!
  await run(() => push('a', page('c')))
  await run(() => swiped.props.onDismissed())
  expect(visibleIds()).toEqual(['c'])
  await run(goBack)
  expect(visibleIds()).toEqual(['a'])
})

test('a screen hears that it was closed, unless a new root takes its place', async () => {
  const closed: string[] = []
  const Form = ({ componentId }: ScreenProps) => {
    useClosed(() => closed.push(componentId))
    return null
  }
  registerComponents({ Form })
  const form = (id: string) => ({ component: { id, name: 'Form' } })
  await show(stack('s', page('a'), form('left')))
  await run(() => showModal(form('cancelled')))
  await run(goBack)
  await run(goBack)
  expect(closed).toEqual(['cancelled', 'left'])
  await run(() => push('a', form('pushed')))
  await run(() => showModal(form('modal')))
  await run(() => setRoot({ root: stack('s', page('a')) }))
  // Still the two from before: neither the pushed form nor the one in the modal hears of a closing
  // when `setRoot` replaces them.
  expect(closed).toHaveLength(2)
})

test.each<[string, () => unknown, string[]]>([
  ['popTo', () => popTo('b'), ['a', 'b']],
  ['popToRoot, with the id of any screen in the stack', () => popToRoot('c'), ['a']],
  ['setStackRoot', () => setStackRoot('b', [page('x'), page('y')]), ['x', 'y']],
])('%s', async (_name, change, expected) => {
  await show(stack('s', page('a'), page('b'), page('c')))
  await run(change)
  // The text of a page is one string such as 'a #1', so its first character is the id. Together
  // these characters give the whole stack from the bottom up, whereas `visibleIds` gives its top.
  // For `popTo('b')`, b has index 1 and `slice(0, 2)` leaves a and b.
  expect(screen.getAllByText(/^. #/).map(({ props }) => props.children[0])).toEqual(expected)
  expect(visibleIds()).toEqual(expected.slice(-1))
})

test('a modal below another one can be closed, and modalDismissed is sent however a modal is closed', async () => {
  const dismissed: string[] = []
  const unsubscribe = onShellEvent('modalDismissed', ({ componentId }) => dismissed.push(componentId))
  await show(stack('s', page('a')))
  await run(() => showModal(stack('m', page('lower'))))
  await run(() => showModal(page('upper')))
  expect(visibleIds()).toEqual(['upper'])
  // The modal is the stack m, but it is closed by the id of the screen on it. The event also
  // carries the id of that screen and not that of the stack.
  await run(() => dismissModal('lower'))
  expect([dismissed, visibleIds()]).toEqual([['lower'], ['upper']])
  await run(goBack)
  await run(() => showModal(page('third')))
  await run(() => setRoot({ root: stack('s', page('a')) }))
  // One modal for each way to close it: by id, by going back, and by a new root.
  expect(dismissed).toEqual(['lower', 'upper', 'third'])
  unsubscribe()
})

test('the promise of an operation rejects if its target is not shown', async () => {
  await show(stack('s', page('a')))
  await act(async () => {
    // Page a is visible, but it isn't a modal. Being on screen is not enough for an id to be a
    // valid target. Closing all modals, in contrast, succeeds when there are none.
    await expect(dismissModal('a')).rejects.toThrow('a is not on show')
    await expect(push('nowhere', page('b'))).rejects.toThrow('not on show')
    await expect(dismissOverlay('b')).rejects.toThrow('not on show')
    await expect(dismissAllModals()).resolves.toBeDefined()
    await expect(showModal(page('m'))).resolves.toBe('m')
  })
})

test('props set for an unused id go to the next component with that id, only once, and can be removed', async () => {
  await show(stack('s', page('a')))
  const textOfB = () => screen.getByText(/^b/).props.children
  // No component has the id b yet, so `withProps` stores the note in `pendingProps`. The push then
  // adds b, and `deliverPendingProps` gives it the note and drops the stored entry.
  await run(() => updateProps('b', { note: 'kept' }))
  await run(() => push('s', page('b')))
  expect(textOfB()).toBe('b kept #2')
  // `mergeProps` filters out values that are undefined, so the note disappears from the text. The
  // number remains #2, because the component has only rendered again.
  await run(() => updateProps('b', { note: undefined }))
  expect(textOfB()).toBe('b #2')
  await run(() => pop('s'))
  await run(() => push('s', page('b')))
  // A third mount, and without the note: the pending props were used up by the first b.
  expect(textOfB()).toBe('b #3')
})

test('an overlay stays when the root is replaced, and gets new props without remounting when shown again', async () => {
  await show(stack('s', page('a')))
  await run(() => showOverlay(page('o', { note: 'one' })))
  await run(() => setRoot({ root: stack('s', page('b')) }))
  await run(() => showOverlay(page('o', { note: 'two' })))
  // Page a was mounted first and the overlay second. It still has #2 after the root was replaced
  // and after it was shown again with another note, so it was the same mount throughout.
  screen.getByText('o two #2')
  expect(visibleIds()).toEqual(['b', 'o'])
  await run(() => dismissOverlay('o'))
  expect(screen.queryByText(/^o/)).toBeNull()

  // An overlay whose code is not loaded shows nothing above the app.
  registerLazyComponent('Late', () => Promise.reject(new Error('offline')))
  await run(() => showOverlay({ component: { id: 'late', name: 'Late' } }))
  expect(screen.queryByText('Try again')).toBeNull()
})

test('a modal keeps its state when the modal below it is closed', async () => {
  await show(stack('s', page('a')))
  await run(() => showModal(page('lower')))
  await run(() => showModal(page('upper')))
  expect(visibleIds()).toEqual(['upper'])
  await run(() => dismissModal('lower'))
  // The mounts were a, lower and upper, in that order. Still having #3 means that upper wasn't
  // mounted again when the modal below it went.
  expect([visibleIds(), screen.getByText(/^upper/).props.children]).toEqual([['upper'], 'upper #3'])
})

test('of two screens with the same id, each only gets its own events', async () => {
  const events: string[] = []
  const SameId = memo(({ note }: PageProps) => {
    useAppeared(() => events.push(`${note} appeared`))
    useDismissed(() => events.push(`${note} dismissed`))
    return null
  })
  registerComponents({ SameId })
  const sameId = (note: string) => ({ component: { id: 'sameId', name: 'SameId', passProps: { note } } })
  await show(stack('s', page('a')))
  await run(() => showModal(sameId('1')))
  await run(() => showModal(sameId('2')))
  await run(() => dismissModal('sameId'))
  await run(() => dismissModal('sameId'))
  // The first `dismissModal` closes the upper of the two, although both have the id. The lower one
  // then appears a second time, and hears of its own dismissal but not of the other's.
  expect(events).toEqual(['1 appeared', '2 appeared', '2 dismissed', '1 appeared', '1 dismissed'])
})

test('an error in a listener affects neither the operation nor the other listeners', async () => {
  const listener = jest.fn()
  const failing = () => {
    throw new Error('of a listener')
  }
  // The failing listener is registered first, so the other one is called after an error has
  // already been thrown.
  const unsubscribes = [failing, listener].map(each => onShellEvent('modalDismissed', each))
  await show(stack('s', page('a')))
  await run(() => showModal(page('m')))
  jest.useFakeTimers()
  await act(() => expect(dismissModal('m')).resolves.toBe('m'))
  // The listener's error comes out of a timer, apart from the operation, whose promise has already
  // resolved. The fake timers must be on before the modal is dismissed, or the error would escape
  // this check.
  expect(() => jest.runAllTimers()).toThrow('of a listener')
  jest.useRealTimers()
  expect(listener).toHaveBeenCalledTimes(1)
  for (const unsubscribe of unsubscribes) unsubscribe()
})

test('tabs are mounted when first selected, keep their state, and can be selected by press or id', async () => {
  await show({
    sideMenu: { left: page('menu'), center: tabs(stack('t1', page('a')), stack('t2', page('b'))) },
  })
  expect(screen.queryByText(/^b/)).toBeNull()
  fireEvent.press(screen.getByRole('tab', { name: 't2' }))
  expect(visibleIds()).toEqual(['b'])
  await run(() => mergeOptions('tabs', { bottomTabs: { currentTabId: 't1' } }))
  expect(visibleIds()).toEqual(['a'])
  await run(() => mergeOptions('tabs', { bottomTabs: { currentTabId: 't2' } }))
  expect(visibleIds()).toEqual(['b'])
  // #2 shows two things: b kept its mount while the other tab was open, and a was the only page
  // mounted before it, so the closed menu hadn't mounted its page.
  screen.getByText('b #2')

  // Pressing the open tab returns to its first screen.
  await run(() => push('b', page('c')))
  fireEvent.press(screen.getByRole('tab', { name: 't2' }))
  expect(visibleIds()).toEqual(['b'])

  await run(() => setRoot({ root: stack('s', page('a')) }))
  // There are no tabs around this stack any more. `withTabSelected` looks for tabs that contain
  // the id, finds none, and changes nothing but the stored options.
  await run(() => mergeOptions('s', { bottomTabs: { currentTabId: 't1' } }))
  expect(visibleIds()).toEqual(['a'])
})

test('the other tabs are drawn one by one once the open one has loaded, or at once when they are opened', async () => {
  jest.useFakeTimers()
  const drawn: string[] = []
  let endLoading = () => {}
  const TabPage = ({ componentId }: ScreenProps) => {
    // Page a counts as busy until the test calls `endLoading`, which the effect below sets when a
    // is mounted. The other tabs must wait for that, however much time passes.
    const [isBusy, setBusy] = useState(componentId === 'a')
    useBusyScreen(isBusy)
    useEffect(() => {
      drawn.push(componentId)
      if (componentId === 'a') endLoading = () => setBusy(false)
    }, [componentId])
    return null
  }
  registerComponents({ TabPage })
  const tabPage = (id: string) => stack(`tab ${id}`, { component: { id, name: 'TabPage' } })
  const { bottomTabs } = tabs(...['a', 'b', 'c', 'd'].map(tabPage))
  await show({ bottomTabs: { ...bottomTabs, options: { bottomTabs: { attach: 'afterInitialTab' } } } })
  await run(() => jest.advanceTimersByTime(20_000))
  expect(drawn).toEqual(['a'])
  fireEvent.press(screen.getByRole('tab', { name: 'tab c' }))
  // Pressing a tab draws it at once, even though a is still busy.
  expect(drawn).toEqual(['a', 'c'])

  await run(endLoading)
  await run(() => jest.advanceTimersByTime(1500))
  // After loading has ended, each 1500 ms bring one more tab. As c has been drawn already, b comes
  // first and d next.
  expect(drawn).toEqual(['a', 'c', 'b'])
  await run(() => jest.advanceTimersByTime(1500))
  expect(drawn).toEqual(['a', 'c', 'b', 'd'])
  jest.useRealTimers()
})

test('mergeOptions changes the texts, components and buttons of the top bar, a tab, and the menu', async () => {
  const onPress = jest.fn()
  await show({ sideMenu: { left: page('menu'), center: tabs(stack('t1', page('a'))) } })
  const merge = (id: string, options: Options) => run(() => mergeOptions(id, options))
  const title = { name: 'Page', passProps: { note: 'as title' } }

  await merge('a', {
    topBar: {
      title: { text: '', component: title },
      rightButtons: [{ id: 'r', component: { name: 'Page', passProps: { note: 'as button', onPress } } }],
    },
  })
  screen.getByText(/as title/)
  fireEvent.press(screen.getByText(/as button/))
  expect(onPress).toHaveBeenCalledTimes(1)
  // An explicit undefined takes the component away, so that the text is shown again. Leaving the
  // key out would not say that.
  await merge('a', { topBar: { title: { text: 'Text again', component: undefined } } })
  screen.getByText('Text again')
  expect(screen.queryByText(/as title/)).toBeNull()

  await merge('t1', { bottomTab: { text: 'Hoy', testID: 'tab', dot: { visible: true, size: 10 } } })
  expect(screen.getByRole('tab', { name: 'Hoy' })).toHaveProp('accessibilityLargeContentTitle', 'Hoy')
  screen.getByTestId('tab-dot')

  // The id is that of a screen, and the option concerns the menu around it: `withMenuOptions`
  // finds the menu that contains a. Later the id of the tabs closes it in the same way.
  await merge('a', { sideMenu: { left: { visible: true, width: 123 } } })
  expect(visibleIds()).toEqual(['a', 'menu'])
  expect(JSON.stringify(screen.toJSON())).toContain('"width":123')
  // All of what closes the menu can be pressed.
  expect(screen.getByTestId('close-menu')).toHaveStyle({ marginLeft: 123 })
  await merge('tabs', { sideMenu: { left: { visible: false } } })
  expect(visibleIds()).toEqual(['a'])
  // No item has this id, so merging leaves the state as it was and nothing is thrown.
  await merge('nowhere', { topBar: { visible: false } })
})

test('the hardware back button closes the menu, pops, returns to the previous tab, then leaves the app', async () => {
  await show({
    sideMenu: { left: page('menu'), center: tabs(stack('t1', page('a')), stack('t2', page('b'))) },
  })
  fireEvent.press(screen.getByRole('tab', { name: 't2' }))
  await run(() => push('b', page('c')))
  await run(() => mergeOptions('c', { sideMenu: { left: { visible: true } } }))
  const unsubscribe = onHardwareBack(() => true)
  const results: [boolean, string[]][] = []
  // `goBack` and `visibleIds` run in the same callback, before React has rendered the change. This
  // is why a row shows the pages from before the press.
  const press = () => run(() => results.push([goBack(), visibleIds()]))
  await press()
  unsubscribe()
  // Five presses in all. The first is used up by the listener that returns true. The others close
  // the menu, pop c, go back from the second tab to the first, and find nothing left to do, for
  // which `goBack` returns false.
  for (let i = 0; i < 4; i++) await press()
  // Each row has the result of goBack and the pages that were visible before it took effect.
  expect(results).toEqual([
    [true, ['c', 'menu']],
    [true, ['c', 'menu']],
    [true, ['c']],
    [true, ['b']],
    [false, ['a']],
  ])
})

test('the gesture of VoiceOver for going back closes a screen like the back button, and not one that blocks it', async () => {
  await show(stack('s', page('a')))
  await run(() => showModal(page('modal')))
  const unblock = onHardwareBack(() => true)
  // `fireEvent` starts at the text and goes up to the nearest ancestor that handles the gesture,
  // so the handler can be on any view around the page.
  const escape = () => run(() => fireEvent(screen.getByText(/^modal/), 'accessibilityEscape'))
  await escape()
  expect(visibleIds()).toEqual(['modal'])
  unblock()
  await escape()
  expect(visibleIds()).toEqual(['a'])
})

test("a screen's code is loaded when the screen is shown, and can be requested again after an error", async () => {
  const load = jest
    .fn<Promise<{ default: typeof Page }>, []>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: Page })
  registerLazyComponent('Late', load)
  await show(stack('s', { component: { id: 'late', name: 'Late' } }))
  // Until the code has loaded, the screen sends no `appeared` event, and the title from its static
  // options isn't known.
  expect([visibleIds(), screen.queryByText('Static title')]).toEqual([[], null])
  await act(async () => fireEvent.press(screen.getByText('Try again')))
  screen.getByText('Static title')
  expect(visibleIds()).toEqual(['late'])

  await run(() => push('s', { component: { id: 'x', name: 'Nobody registered this' } }))
  await run(() => pop('s'))
  expect(visibleIds()).toEqual(['late'])
})

test('an error is shown if code takes too long to load, and the screen once it is loaded', async () => {
  let finishLoading = (_module: { default: typeof Page }) => {}
  registerLazyComponent('Slow', () => new Promise(resolve => (finishLoading = resolve)))
  jest.useFakeTimers()
  await show(stack('s', { component: { id: 'slow', name: 'Slow' } }))
  await act(async () => jest.advanceTimersByTime(20_000))
  screen.getByText('Try again')
  // The first request is still the one being waited for. Its late result replaces the error
  // without a press on 'Try again'.
  await act(async () => finishLoading({ default: Page }))
  expect(visibleIds()).toEqual(['slow'])
  jest.useRealTimers()
})

test('useAppeared also works in a component that is mounted after its screen has become visible', async () => {
  const listener = jest.fn()
  const Listener = () => {
    useAppeared(listener)
    return null
  }
  let open = () => {}
  const Gate = () => {
    const [isOpen, setOpen] = useState(false)
    useEffect(() => {
      open = () => setOpen(true)
    }, [])
    return isOpen ? <Listener /> : null
  }
  registerComponents({ Gate })
  registerComponents({ Listener })
  await show(stack('s', { component: { id: 'gate', name: 'Gate' } }))
  await run(() => open())
  // The listener gets the name under which the screen was registered, and not its id. It was
  // mounted when the gate was already visible, and is called all the same.
  expect(listener.mock.calls).toEqual([['Gate']])
  await run(() => push('s', { component: { id: 'listener', name: 'Listener' } }))
  await run(() => pop('s'))
  expect(listener.mock.calls).toEqual([['Gate'], ['Listener'], ['Gate']])
})

test('a screen is usable while nothing lies above it that takes all touches', async () => {
  const Home = () => <Text>{useIsUsable() ? 'usable' : 'covered'}</Text>
  registerComponents({ Home })
  const home = { component: { id: 'home', name: 'Home' } }
  await show({ sideMenu: { id: 'root', left: page('menu'), center: tabs(stack('first', home)) } })
  // Queries leave out elements that are hidden from accessibility, which a covered screen can be.
  // Without this option, the text might not be found just when it matters.
  const state = () => screen.getByText(/usable|covered/, { includeHiddenElements: true }).props.children
  expect(state()).toBe('usable')
  const openMenu = (visible: boolean) => mergeOptions('root', { sideMenu: { left: { visible } } })
  for (const [cover, uncover] of [
    [() => openMenu(true), () => openMenu(false)],
    [() => showModal(page('modal')), () => dismissModal('modal')],
    [() => showOverlay(page('o', {}, { overlay: { interceptTouches: true } })), () => dismissOverlay('o')],
  ] as const) {
    await run(cover)
    expect(state()).toBe('covered')
    await run(uncover)
    expect(state()).toBe('usable')
  }
  await run(() => showOverlay(page('banner')))
  // Unlike the overlay before it, this one doesn't set `interceptTouches`, so the screen below can
  // still be used.
  expect(state()).toBe('usable')
})

test('a screen is visible until another tab, screen or modal hides it', async () => {
  const Home = () => <Text>{useIsVisible() ? 'visible' : 'hidden'}</Text>
  registerComponents({ Home })
  await show(
    tabs(stack('first', { component: { id: 'home', name: 'Home' } }), stack('second', page('other'))),
  )
  const selectTab = (currentTabId: string) => mergeOptions('tabs', { bottomTabs: { currentTabId } })
  for (const [change, state] of [
    [() => selectTab('second'), 'hidden'],
    [() => selectTab('first'), 'visible'],
    [() => push('first', page('above')), 'hidden'],
    [() => pop('first'), 'visible'],
    [() => showModal(page('modal')), 'hidden'],
    [() => dismissAllModals(), 'visible'],
  ] as const) {
    await run(change)
    expect(screen.getByText(state, { includeHiddenElements: true })).toBeTruthy()
  }
})

test('on Android the page on show ends above the keyboard, which covers the tab bar', async () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android')
  type Element = ReturnType<typeof screen.getByText> | null
  // Goes up through the ancestors and takes the largest bottom margin, so the test doesn't depend
  // on which view carries it.
  const roomAround = (each: Element): number =>
    each
      ? Math.max(Number(StyleSheet.flatten(each.props.style)?.marginBottom ?? 0), roomAround(each.parent))
      : 0
  const roomBelow = (id: string) =>
    roomAround(screen.getByText(new RegExp(`^${id}`), { includeHiddenElements: true }))
  // The window is 640 high.
  const move = (event: string, screenY: number) =>
    run(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }))
  await show(tabs(stack('s', page('a'))))
  await run(() => showModal(page('m')))
  expect([roomBelow('a'), roomBelow('m')]).toEqual([TAB_BAR_HEIGHT, 0])
  await move('keyboardDidShow', 296)
  // The keyboard's top is at 296 in a window of 640, which leaves 344 for it. Only the modal makes
  // room, as page a is not on show.
  expect([roomBelow('a'), roomBelow('m')]).toEqual([TAB_BAR_HEIGHT, 344])
  await run(() => dismissModal('m'))
  // 344, and not that plus the height of the tab bar, because the keyboard lies over the bar.
  expect(roomBelow('a')).toBe(344)
  // One that floats covers nothing.
  await move('keyboardDidShow', 640)
  expect(roomBelow('a')).toBe(TAB_BAR_HEIGHT)
  await move('keyboardDidShow', 296)
  await move('keyboardDidHide', 640)
  expect(roomBelow('a')).toBe(TAB_BAR_HEIGHT)
  system.restore()
})

test('onAppLaunched also calls listeners that are added after the launch', async () => {
  await show({ component: { id: 'a', name: 'Page' } })
  const launched = jest.fn()
  // The returned function unsubscribes at once, so the listener must have been called during the
  // registration itself.
  onAppLaunched(launched)()
  expect(launched).toHaveBeenCalledTimes(1)
})

test.each(['before the old one goes', 'after the old one has gone'])(
  'a new window of Android that comes %s shows the same root, without modals, and nobody has closed anything',
  async order => {
    const events: string[] = []
    const Form = ({ componentId }: ScreenProps) => {
      useClosed(() => events.push(`${componentId} closed`))
      useEffect(() => {
        events.push(componentId)
        return () => void events.push(`${componentId} ended`)
      }, [componentId])
      return null
    }
    registerComponents({ Form })
    const form = (id: string) => ({ component: { id, name: 'Form' } })
    const handleNewWindow = jest.spyOn(incomingLinks, 'handleNewWindow')
    const old = render(<AppWindow />)
    await run(() => setRoot({ root: stack('s', page('a'), form('pushed')) }))
    await run(() => showModal(form('modal')))
    // Gives `Keyboard` the metrics of an open keyboard, so that the check for undefined further
    // down has something to lose.
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 296 } })
    const launched = jest.fn()
    const unsubscribe = onAppLaunched(launched)
    if (order.startsWith('after')) old.unmount()
    const latest = render(<AppWindow />)
    if (order.startsWith('before')) old.unmount()
    await run(() => {})
    // The same list is expected for both orders. The old screens end before the pushed one is
    // mounted again, the modal doesn't come back, and there is no 'closed' entry, since losing a
    // window isn't a closing by the user.
    expect(events).toEqual(['pushed', 'modal', 'pushed ended', 'modal ended', 'pushed'])
    // The keyboard has gone with the old window, and Android hasn't reported that.
    expect(Keyboard.metrics()).toBeUndefined()
    expect(visibleIds()).toEqual(['pushed'])
    await run(() => pop('s'))
    latest.getByText(/^a/)
    // Skips the five entries from above. Now that the screen is really popped, it does hear of it,
    // and before its effects are cleaned up.
    expect(events.slice(5)).toEqual(['pushed closed', 'pushed ended'])
    expect(launched).toHaveBeenCalledTimes(1)
    // Only with a window that comes while there is none may a link open again.
    expect(handleNewWindow).toHaveBeenCalledTimes(order.startsWith('after') ? 2 : 1)
    handleNewWindow.mockRestore()
    unsubscribe()
  },
)
