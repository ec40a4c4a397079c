import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { memo, useEffect, useState } from 'react'
import { Pressable, Text } from 'react-native'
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
  registerComponent,
  type ScreenProps,
  setRoot,
  setStackRoot,
  showModal,
  showOverlay,
  updateProps,
  useAppeared,
  useDismissed,
} from '.'
import { EMPTY } from './model'
import { goBack, shell } from './shell'
import { ShellView } from './ShellView'

type PageProps = ScreenProps & { note?: string; onPress?: () => void }

let mounts = 0
const Page = ({ componentId, note, onPress }: PageProps) => {
  const [mount] = useState(() => ++mounts)
  return (
    <Pressable role="button" onPress={onPress}>
      <Text>{[componentId, note, `#${mount}`].filter(Boolean).join(' ')}</Text>
    </Pressable>
  )
}
Page.options = { topBar: { title: { text: 'Static title' } } } satisfies Options

const page = (id: string, passProps?: object, options?: Options): ComponentNode => ({
  component: { id, name: 'Page', passProps: { ...passProps }, options },
})
const stack = (id: string, ...children: ComponentNode[]) => ({ stack: { id, children } })
const tabs = (...children: ReturnType<typeof stack>[]) => ({
  bottomTabs: {
    id: 'tabs',
    children: children.map(({ stack: each }) => ({
      stack: { ...each, options: { bottomTab: { text: each.id, hardwareBack: 'previous' as const } } },
    })),
  },
})

/** What a person finds on the screen: the ids of the pages in view, from the events. */
const inSight = new Set<string>()
onShellEvent('appeared', ({ componentId }) => inSight.add(componentId))
onShellEvent('disappeared', ({ componentId }) => inSight.delete(componentId))
const seen = () => [...inSight].toSorted()

const show = async (root: LayoutNode) => {
  render(<ShellView />)
  await act(async () => void setRoot({ root }))
}
const step = (change: () => unknown) => act(async () => void change())

beforeEach(() => {
  registerComponent('Page', { default: Page })
  shell.set(EMPTY)
  inSight.clear()
  mounts = 0
})

test('a screen gets its properties unchanged and its title; it goes with pop, and the first screen stays', async () => {
  const onPress = jest.fn()
  await show(stack('s', page('a')))
  await step(() => push('a', page('b', { onPress }, { topBar: { title: { text: 'Own title' } } })))
  fireEvent.press(screen.getByText(/^b/))
  expect(onPress).toHaveBeenCalled()
  screen.getByText('Own title')
  expect(seen()).toEqual(['b'])

  fireEvent.press(screen.getByLabelText('Back'))
  await step(() => pop('s'))
  screen.getByText('Static title')
  expect(seen()).toEqual(['a'])
})

test.each<[string, () => unknown, string[]]>([
  ['popTo', () => popTo('b'), ['a', 'b']],
  ['popToRoot, by the id of any screen of the stack', () => popToRoot('c'), ['a']],
  ['setStackRoot', () => setStackRoot('b', [page('x'), page('y')]), ['x', 'y']],
])('%s', async (_name, change, left) => {
  await show(stack('s', page('a'), page('b'), page('c')))
  await step(change)
  expect(screen.getAllByText(/^. #/).map(({ props }) => props.children[0])).toEqual(left)
  expect(seen()).toEqual(left.slice(-1))
})

test('the lower of two modals closes first, and whatever closes a modal is told', async () => {
  const dismissed: string[] = []
  const end = onShellEvent('modalDismissed', ({ componentId }) => dismissed.push(componentId))
  await show(stack('s', page('a')))
  await step(() => showModal(stack('m', page('lower'))))
  await step(() => showModal(page('upper')))
  expect(seen()).toEqual(['upper'])
  await step(() => dismissModal('lower'))
  expect([dismissed, seen()]).toEqual([['lower'], ['upper']])
  await step(goBack)
  await step(() => showModal(page('third')))
  await step(() => setRoot({ root: stack('s', page('a')) }))
  expect(dismissed).toEqual(['lower', 'upper', 'third'])
  end()
})

test('a completion rejects when its target is not on show', async () => {
  await show(stack('s', page('a')))
  await act(async () => {
    await expect(dismissModal('a')).rejects.toThrow('a is not on show')
    await expect(push('nowhere', page('b'))).rejects.toThrow('not on show')
    await expect(dismissOverlay('b')).rejects.toThrow('not on show')
    await expect(dismissAllModals()).resolves.toBeDefined()
    await expect(showModal(page('m'))).resolves.toBe('m')
  })
})

test('properties wait for the component that gets the id, once, and can be taken away', async () => {
  await show(stack('s', page('a')))
  const textOfB = () => screen.getByText(/^b/).props.children
  await step(() => updateProps('b', { note: 'kept' }))
  await step(() => push('s', page('b')))
  expect(textOfB()).toBe('b kept #2')
  await step(() => updateProps('b', { note: undefined }))
  expect(textOfB()).toBe('b #2')
  await step(() => pop('s'))
  await step(() => push('s', page('b')))
  expect(textOfB()).toBe('b #3')
})

test('an overlay outlives the root; shown again it stays mounted and takes the new properties', async () => {
  await show(stack('s', page('a')))
  await step(() => showOverlay(page('o', { note: 'one' })))
  await step(() => setRoot({ root: stack('s', page('b')) }))
  await step(() => showOverlay(page('o', { note: 'two' })))
  screen.getByText('o two #2')
  expect(seen()).toEqual(['b', 'o'])
  await step(() => dismissOverlay('o'))
  expect(screen.queryByText(/^o/)).toBeNull()

  // One without its code leaves the app below as it is.
  registerComponent('Late', () => Promise.reject(new Error('offline')))
  await step(() => showOverlay({ component: { id: 'late', name: 'Late' } }))
  expect(screen.queryByText('Try again')).toBeNull()
})

test('a modal over the current content keeps its state when the one below closes', async () => {
  await show(stack('s', page('a')))
  await step(() => showModal(page('lower')))
  await step(() => showModal(page('upper', {}, { modal: { overCurrentContent: true } })))
  expect(seen()).toEqual(['lower', 'upper'])
  await step(() => dismissModal('lower'))
  expect([seen(), screen.getByText(/^upper/).props.children]).toEqual([['a', 'upper'], 'upper #3'])
})

test('two screens with one id hear each of itself only', async () => {
  const heard: string[] = []
  const Twin = memo(({ note }: PageProps) => {
    useAppeared(() => heard.push(`${note} appeared`))
    useDismissed(() => heard.push(`${note} dismissed`))
    return null
  })
  registerComponent('Twin', { default: Twin })
  const twin = (note: string) => ({ component: { id: 'twin', name: 'Twin', passProps: { note } } })
  await show(stack('s', page('a')))
  await step(() => showModal(twin('1')))
  await step(() => showModal(twin('2')))
  await step(() => dismissModal('twin'))
  await step(() => dismissModal('twin'))
  expect(heard).toEqual(['1 appeared', '2 appeared', '2 dismissed', '1 appeared', '1 dismissed'])
})

test("a listener's error goes its own way: the step is done, and the others hear of it", async () => {
  const heard = jest.fn()
  const failing = () => {
    throw new Error('of a listener')
  }
  const ends = [failing, heard].map(listener => onShellEvent('modalDismissed', listener))
  await show(stack('s', page('a')))
  await step(() => showModal(page('m')))
  jest.useFakeTimers()
  await expect(dismissModal('m')).resolves.toBe('m')
  expect(() => jest.runAllTimers()).toThrow('of a listener')
  jest.useRealTimers()
  expect(heard).toHaveBeenCalledTimes(1)
  for (const end of ends) end()
})

test('tabs keep their state, open at their first choice, and are chosen by press, id or place', async () => {
  const chosen: number[] = []
  const end = onShellEvent('tabSelected', ({ index }) => chosen.push(index))
  await show({
    sideMenu: { left: page('menu'), center: tabs(stack('t1', page('a')), stack('t2', page('b'))) },
  })
  expect(screen.queryByText(/^b/)).toBeNull()
  fireEvent.press(screen.getByRole('tab', { name: 't2' }))
  expect(seen()).toEqual(['b'])
  await step(() => mergeOptions('tabs', { bottomTabs: { currentTabId: 't1' } }))
  await step(() => mergeOptions('tabs', { bottomTabs: { currentTabIndex: 1 } }))
  screen.getByText('b #2')
  expect(chosen).toEqual([1, 0, 1])

  // A second press leads back to the tab's first screen.
  await step(() => push('b', page('c')))
  fireEvent.press(screen.getByRole('tab', { name: 't2' }))
  expect(seen()).toEqual(['b'])

  await step(() => setRoot({ root: stack('s', page('a')) }))
  await step(() => mergeOptions('s', { bottomTabs: { currentTabId: 't1' } }))
  expect(seen()).toEqual(['a'])
  end()
})

test('the screens of the other tabs can be made right after the first', async () => {
  const { bottomTabs } = tabs(stack('t1', page('a')), stack('t2', page('b')))
  await show({ bottomTabs: { ...bottomTabs, options: { bottomTabs: { attach: 'afterInitialTab' } } } })
  expect(await screen.findByText(/^b/)).toBeTruthy()
  expect(seen()).toEqual(['a'])
})

test('options change what is on show: texts, components and buttons of the bar, a tab, the menu', async () => {
  const pressed: string[] = []
  const end = onShellEvent('buttonPressed', ({ buttonId }) => pressed.push(buttonId), 'a')
  await show({ sideMenu: { left: page('menu'), center: tabs(stack('t1', page('a'))) } })
  const merge = (id: string, options: Options) => step(() => mergeOptions(id, options))
  const title = { name: 'Page', passProps: { note: 'as title' } }

  await merge('a', {
    topBar: { title: { text: '', component: title }, rightButtons: [{ id: 'r', text: 'Right' }] },
  })
  screen.getByText(/as title/)
  fireEvent.press(screen.getByText('Right'))
  expect(pressed).toEqual(['r'])
  await merge('a', { topBar: { title: { text: 'Text again' } } })
  screen.getByText('Text again')
  expect(screen.queryByText(/as title/)).toBeNull()

  await merge('t1', { bottomTab: { text: 'Hoy', testID: 'tab', dot: { visible: true, size: 10 } } })
  screen.getByRole('tab', { name: 'Hoy' })
  screen.getByTestId('tab-dot')

  await merge('a', { sideMenu: { left: { visible: true, width: 123 } } })
  expect(seen()).toEqual(['a', 'menu'])
  expect(JSON.stringify(screen.toJSON())).toContain('"width":123')
  await merge('tabs', { sideMenu: { left: { visible: false } } })
  expect(seen()).toEqual(['a'])
  await merge('nowhere', { topBar: { visible: false } })
  end()
})

test('the hardware button closes the menu, pops, returns to the tab before, then leaves the app', async () => {
  await show({
    sideMenu: { left: page('menu'), center: tabs(stack('t1', page('a')), stack('t2', page('b'))) },
  })
  fireEvent.press(screen.getByRole('tab', { name: 't2' }))
  await step(() => push('b', page('c')))
  await step(() => mergeOptions('c', { sideMenu: { left: { visible: true } } }))
  const end = onHardwareBack(() => true)
  const answers: [boolean, string[]][] = []
  const press = () => step(() => answers.push([goBack(), seen()]))
  await press()
  end()
  for (let i = 0; i < 4; i++) await press()
  // The pages in view are those at the moment of the press.
  expect(answers).toEqual([
    [true, ['c', 'menu']],
    [true, ['c', 'menu']],
    [true, ['c']],
    [true, ['b']],
    [false, ['a']],
  ])
})

test("a screen's code comes when it is shown; when it doesn't, there is a way on", async () => {
  const load = jest
    .fn<Promise<{ default: typeof Page }>, []>()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: Page })
  registerComponent('Late', load)
  await show(stack('s', { component: { id: 'late', name: 'Late' } }))
  expect([seen(), screen.queryByText('Static title')]).toEqual([[], null])
  await act(async () => fireEvent.press(screen.getByText('Try again')))
  screen.getByText('Static title')
  expect(seen()).toEqual(['late'])

  await step(() => push('s', { component: { id: 'x', name: 'Nobody registered this' } }))
  await step(() => pop('s'))
  expect(seen()).toEqual(['late'])
})

test('nobody waits for code without end, and what comes late is shown all the same', async () => {
  let arrive = (_module: { default: typeof Page }) => {}
  registerComponent('Slow', () => new Promise(resolve => (arrive = resolve)))
  jest.useFakeTimers()
  await show(stack('s', { component: { id: 'slow', name: 'Slow' } }))
  await act(async () => jest.advanceTimersByTime(20_000))
  screen.getByText('Try again')
  await act(async () => arrive({ default: Page }))
  expect(seen()).toEqual(['slow'])
  jest.useRealTimers()
})

test('a part that is drawn only later hears that its screen is in view, once for each time', async () => {
  const heard = jest.fn()
  const Listener = () => {
    useAppeared(heard)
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
  registerComponent('Gate', { default: Gate })
  registerComponent('Listener', { default: Listener })
  await show(stack('s', { component: { id: 'gate', name: 'Gate' } }))
  await step(() => open())
  expect(heard.mock.calls).toEqual([['Gate']])
  await step(() => push('s', { component: { id: 'listener', name: 'Listener' } }))
  await step(() => pop('s'))
  expect(heard.mock.calls).toEqual([['Gate'], ['Listener'], ['Gate']])
})

test('the launch is told to late listeners too', async () => {
  await show({ component: { id: 'a', name: 'Page' } })
  const launched = jest.fn()
  onAppLaunched(launched)()
  expect(launched).toHaveBeenCalledTimes(1)
})
