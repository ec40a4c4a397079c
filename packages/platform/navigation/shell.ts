import { emit } from './events'
import {
  closedBySystem,
  componentsOf,
  EMPTY,
  type Item,
  openTab,
  popped,
  poppedTo,
  poppedToRoot,
  pushed,
  type ShellState,
  type TabsItem,
  wentBack,
  withMenu,
  withModal,
  withOptions,
  withOverlay,
  withoutModal,
  withoutModals,
  withoutOverlay,
  withProps,
  withRoot,
  withStackRoot,
  withTab,
} from './model'
import { observable } from './observable'
import { defaults, mergeAll } from './options'
import { asScreen, isRegistered, screens } from './registry'
import type { ComponentNode, LayoutNode, Options, Props, StackNode } from './types'

export const shell = observable<ShellState>(EMPTY)

/** What holds for an item now: its own options over the static ones of its component over the defaults. */
export const optionsOf = (item: Item): Options => {
  const screen = item.kind === 'component' ? asScreen(screens.get()[item.name]) : undefined
  return mergeAll(defaults.get(), screen?.options, item.options)
}

/** The same for a component, which is drawn again whenever one of the three changes. */
export const useOptionsOf = () => {
  screens.use()
  defaults.use()
  return optionsOf
}

const tabsOf = ({ root }: ShellState): TabsItem | undefined => {
  const item = root?.kind === 'menu' ? root.center : root
  return item?.kind === 'tabs' ? item : undefined
}

/** Takes the step, then tells of what it closed or chose, so that a listener already finds the new state. */
const take = (next: ShellState) => {
  const before = shell.get()
  shell.set(next)
  for (const modal of before.modals.filter(({ key }) => !next.modals.some(each => each.key === key)))
    for (const { id, key } of componentsOf(modal)) emit('modalDismissed', { componentId: id, key })

  const tabs = tabsOf(next)
  const tabsBefore = tabsOf(before)
  if (tabs && tabs.key === tabsBefore?.key && openTab(tabs).key !== openTab(tabsBefore).key)
    emit('tabSelected', {
      componentId: tabs.id,
      index: tabs.history.at(-1)!,
      previousIndex: tabsBefore.history.at(-1)!,
    })
}

/**
 * Done at once; the answer lets callers wait, and rejects when the target was not on show. Most callers don't look at
 * it, and that must not count as an error of the app: hence the silent catch.
 */
const show = (change: (state: ShellState) => [next: ShellState, id: string]): Promise<string> => {
  const done = new Promise<string>(resolve => {
    const [next, id] = change(shell.get())
    take(next)
    resolve(id)
  })
  done.catch(() => {})
  return done
}
/** The same for one more screen. A name that nobody registered shows nothing. */
const add = (
  layout: ComponentNode | StackNode,
  change: (state: ShellState) => [next: ShellState, id: string],
) => {
  const first = 'stack' in layout ? layout.stack.children[0] : layout
  return first && isRegistered(first.component.name) ? show(change) : show(state => [state, ''])
}
const step = (id: string, change: (state: ShellState) => ShellState) => show(state => [change(state), id])

/** Shows a new tree in place of the old one and of every modal. */
export const setRoot = ({ root }: { root: LayoutNode }) => show(state => withRoot(state, root))

/** Lays a screen on the stack that has this id, or that holds the component with this id. */
export const push = (id: string, screen: ComponentNode) => add(screen, state => pushed(state, id, screen))
export const pop = (id: string) => step(id, state => popped(state, id))
/** Takes off every screen above this one. */
export const popTo = (componentId: string) => step(componentId, state => poppedTo(state, componentId))
export const popToRoot = (id: string) => step(id, state => poppedToRoot(state, id))
export const setStackRoot = (id: string, stackScreens: ComponentNode[]) =>
  step(id, state => withStackRoot(state, id, stackScreens))

export const showModal = (modal: ComponentNode | StackNode) => add(modal, state => withModal(state, modal))
/** Closes the modal that has this id, or that holds the component with this id, whatever lies above it. */
export const dismissModal = (componentId: string) =>
  step(componentId, state => withoutModal(state, componentId))
export const dismissAllModals = () => step('', withoutModals)

/** Draws a component above everything. One that is on show under its id stays and takes the new properties. */
export const showOverlay = (overlay: ComponentNode) => add(overlay, state => withOverlay(state, overlay))
export const dismissOverlay = (componentId: string) =>
  step(componentId, state => withoutOverlay(state, componentId))

/** Changes properties of the component with this id. Where there is none yet, the next one to get the id has them. */
export const updateProps = (componentId: string, props: Props) =>
  take(withProps(shell.get(), componentId, props))

export const mergeOptions = (id: string, options: Options) => take(withOptions(shell.get(), id, options))

// What the shell's own parts ask for

export const selectTab = (tabs: TabsItem, place: number) => take(withTab(shell.get(), tabs, place))
export const openMenu = (isOpen: boolean) => take(withMenu(shell.get(), isOpen))
export const closeAsSystemDid = (key: string) => take(closedBySystem(shell.get(), key))

// The hardware button

type BackHandler = () => boolean
const backHandlers = observable<BackHandler[]>([])

/** The handler may answer true, which swallows the press. The newest one is asked first. */
export const onHardwareBack = (handler: BackHandler) => {
  const own: BackHandler = () => handler()
  backHandlers.set([...backHandlers.get(), own])
  return () => backHandlers.set(backHandlers.get().filter(each => each !== own))
}

/** False when there was nothing to go back to: the system then leaves the app. */
export const goBack = () => {
  if ([...backHandlers.get()].reverse().some(handler => handler())) return true
  const next = wentBack(shell.get(), optionsOf)
  if (next === shell.get()) return false
  take(next)
  return true
}

/** How many presses of the button would stay within the app. */
export const stepsBack = () => {
  let steps = backHandlers.get().length ? 1 : 0
  for (let state = shell.get(); ; steps++) {
    const next = wentBack(state, optionsOf)
    if (next === state) return steps
    state = next
  }
}

export const onCanGoBackChange = (listener: () => void) => {
  const ends = [shell.subscribe(listener), backHandlers.subscribe(listener)]
  return () => {
    for (const end of ends) end()
  }
}
