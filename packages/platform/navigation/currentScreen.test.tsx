/*
 * Leads the shell through tabs, a pushed screen, a modal, overlays and the side menu, and checks
 * what is announced after each change. Each step starts from the state that the one before has
 * left, so their order matters. Names are filled in separately after each change, as if a heading
 * appeared later than its screen.
 */
import { act, renderHook } from '@testing-library/react-native'
import {
  dismissAllModals,
  dismissOverlay,
  mergeOptions,
  pop,
  push,
  registerComponents,
  setRoot,
  showModal,
  showOverlay,
} from '.'
import { screenNames } from '../headings/screenHeadings'
import { useAnnouncement, useCurrentScreen } from './currentScreen'
import { componentsOf } from './model/findItems'
import { shellState } from './shellState'
import type { Options } from './types'

const page = (id: string, options?: Options) => ({ component: { id, name: 'Page', options } })
const stack = (id: string) => ({ stack: { id: `${id} tab`, children: [page(id)] } })

/** Gives each screen its id as its name, as its first heading would. */
const nameAll = () => {
  // Needs `setRoot` to have run, since `root` is taken to exist.
  const { root, modals, overlays } = shellState.get()
  const screens = [root!, ...modals, ...overlays].flatMap(componentsOf)
  screenNames.set(Object.fromEntries(screens.map(({ key, id }) => [key, id])))
}

test('each screen is named once when it comes into view, as soon as it has a name', async () => {
  registerComponents({ Page: () => null })
  const center = { bottomTabs: { id: 'tabs', children: [stack('today'), stack('history')] } }
  await setRoot({ root: { sideMenu: { left: page('menu'), center } } })
  const said: string[] = []
  const { result } = renderHook(() => {
    const screen = useCurrentScreen()
    useAnnouncement(screen, name => said.push(name))
    return screen.name
  })
  expect(result.current).toBe('')
  act(nameAll)

  const openMenu = (visible: boolean) => mergeOptions('tabs', { sideMenu: { left: { visible } } })
  // `undefined` stands for silence: the banner lets touches through, so the modal below it remains
  // the current screen.
  for (const [change, expected] of [
    [() => mergeOptions('tabs', { bottomTabs: { currentTabId: 'history tab' } }), 'history'],
    [() => push('history', page('pushed')), 'pushed'],
    [() => showModal(page('modal')), 'modal'],
    [() => showOverlay(page('banner')), undefined],
    [() => showOverlay(page('overlay', { overlay: { interceptTouches: true } })), 'overlay'],
    [() => dismissOverlay('overlay'), 'modal'],
    [() => dismissAllModals(), 'pushed'],
    [() => pop('pushed'), 'history'],
    [() => openMenu(true), 'menu'],
    [() => openMenu(false), 'history'],
  ] as const) {
    // Also drops what the first `nameAll` led to, so `said` holds only this step's names.
    said.length = 0
    await act(async () => void change())
    act(nameAll)
    expect(said).toEqual(expected ? [expected] : [])
  }

  // Other words in the same screen, such as those of a countdown, are only shown.
  said.length = 0
  // The keys stay the same, so `useAnnouncement` finds this screen's key already announced: the
  // name becomes 'new', but `said` stays empty.
  act(() => screenNames.set(Object.fromEntries(Object.keys(screenNames.get()).map(key => [key, 'new']))))
  expect([result.current, said]).toEqual(['new', []])
})
