import { backHandlers } from '../backButton'
import { hideKeyboard } from '../keyboard'
import { platformName } from '../name'
import { emit } from './events'
import {
  afterGoingBack,
  componentsOf,
  EMPTY_STATE,
  type Item,
  selectedTabOf,
  type ShellState,
  type TabsItem,
  withFirstScreenOnly,
  withMenu,
  withModal,
  withOptions,
  withoutClosedScreen,
  withoutModal,
  withoutModals,
  withoutOverlay,
  withoutScreensAbove,
  withoutTopScreen,
  withOverlay,
  withProps,
  withPushedScreen,
  withRoot,
  withStackRoot,
  withTab,
} from './model'
import { observable } from './observable'
import { defaults, mergeAll } from './options'
import { asScreen, isRegistered, screens } from './registry'
import type { ComponentNode, LayoutNode, Options, Props, StackNode } from './types'

export const shell = observable<ShellState>(EMPTY_STATE)

/** The current options of an item: its own override its component's static ones, and those override the defaults. */
export const optionsOf = (item: Item): Options => {
  const screen = item.kind === 'component' ? asScreen(screens.get()[item.name]) : undefined
  return mergeAll(defaults.get(), screen?.options, item.options)
}

/** Returns `optionsOf`, and renders the calling component again when the static or default options change. */
export const useOptionsOf = () => {
  screens.use()
  defaults.use()
  return optionsOf
}

const tabsOf = ({ root }: ShellState): TabsItem | undefined => {
  const item = root?.kind === 'menu' ? root.center : root
  return item?.kind === 'tabs' ? item : undefined
}

const tellReplaced = ({ root, modals }: ShellState) => {
  for (const { id, key } of [...(root ? [root] : []), ...modals].flatMap(componentsOf))
    emit('replaced', { componentId: id, key })
}

/** What lies above the pages doesn't count: neither banners nor the menu. */
const openPageOf = ({ root, modals }: ShellState) => {
  const layer = modals.at(-1) ?? root
  return layer && componentsOf(layer)[0]!.key
}

/** Sets the new state first, then sends the events for what has changed, so that listeners find the new state. */
const changeState = (next: ShellState) => {
  const before = shell.get()
  shell.set(next)
  for (const modal of before.modals.filter(({ key }) => !next.modals.some(each => each.key === key)))
    for (const { id, key } of componentsOf(modal)) emit('modalDismissed', { componentId: id, key })

  if (before.root && before.root.key !== next.root?.key) tellReplaced(before)

  const tabs = tabsOf(next)
  const tabsBefore = tabsOf(before)
  if (tabs && tabs.key === tabsBefore?.key && selectedTabOf(tabs).key !== selectedTabOf(tabsBefore).key)
    emit('tabSelected', {
      componentId: tabs.id,
      index: tabs.history.at(-1)!,
      previousIndex: tabsBefore.history.at(-1)!,
    })
}

/** On phones the keyboard would stay open above the next page, or leave its room there. */
const applyState = (next: ShellState) => {
  if (platformName !== 'web' && openPageOf(next) !== openPageOf(shell.get())) hideKeyboard()
  changeState(next)
}

/**
 * Runs an operation immediately. The promise rejects if the target is not shown. Most callers ignore the promise: the
 * empty catch keeps that from being reported as an unhandled rejection.
 */
const run = (operation: (state: ShellState) => [next: ShellState, id: string]): Promise<string> => {
  const done = new Promise<string>(resolve => {
    const [next, id] = operation(shell.get())
    applyState(next)
    resolve(id)
  })
  done.catch(() => {})
  return done
}
/** Runs an operation that adds a screen. Does nothing if the screen's name is not registered. */
const runIfRegistered = (
  layout: ComponentNode | StackNode,
  operation: (state: ShellState) => [next: ShellState, id: string],
) => {
  const first = 'stack' in layout ? layout.stack.children[0] : layout
  return first && isRegistered(first.component.name) ? run(operation) : run(state => [state, ''])
}
/** Runs an operation on what is shown under this id, to which the promise resolves. */
const runFor = (id: string, operation: (state: ShellState) => ShellState) =>
  run(state => [operation(state), id])

/** Replaces the root, and closes all modals. */
export const setRoot = ({ root }: { root: LayoutNode }) => run(state => withRoot(state, root))

/**
 * Adds a screen to the stack that has this id, or that contains the component with this id. With `isOnly` it takes the place
 * of those on the stack that have the same id.
 */
export const push = (id: string, screen: ComponentNode, { isOnly = false } = {}) =>
  runIfRegistered(screen, state => withPushedScreen(state, id, screen, isOnly))
export const pop = (id: string) => runFor(id, state => withoutTopScreen(state, id))
/** Removes all screens above this one. */
export const popTo = (componentId: string) =>
  runFor(componentId, state => withoutScreensAbove(state, componentId))
export const popToRoot = (id: string) => runFor(id, state => withFirstScreenOnly(state, id))
export const setStackRoot = (id: string, stackScreens: ComponentNode[]) =>
  runFor(id, state => withStackRoot(state, id, stackScreens))

export const showModal = (modal: ComponentNode | StackNode) =>
  runIfRegistered(modal, state => withModal(state, modal))
/** Closes the modal that has this id, or that contains the component with this id, even if others lie above it. */
export const dismissModal = (componentId: string) =>
  runFor(componentId, state => withoutModal(state, componentId))
export const dismissAllModals = () => runFor('', withoutModals)

/** The ids of all open modals, the topmost last. */
export const openModalIds = () =>
  shell
    .get()
    .modals.flatMap(componentsOf)
    .map(({ id }) => id)

/** What an open modal was given. Undefined if it isn't open. */
export const propsOfModal = (modalId: string) =>
  shell
    .get()
    .modals.flatMap(componentsOf)
    .find(({ id }) => id === modalId)?.passProps

/** Whether a component with this id is in the root, in view or not. */
export const isInRoot = (id?: string) => {
  const { root } = shell.get()
  return !!root && componentsOf(root).some(component => component.id === id)
}

/** Shows a component above everything else. If it is already shown with this id, it only gets the new props. */
export const showOverlay = (overlay: ComponentNode) =>
  runIfRegistered(overlay, state => withOverlay(state, overlay))
export const dismissOverlay = (componentId: string) =>
  runFor(componentId, state => withoutOverlay(state, componentId))

/** Changes props of the component with this id. If there is none yet, the next component with this id gets them. */
export const updateProps = (componentId: string, props: Props) =>
  applyState(withProps(shell.get(), componentId, props))

export const mergeOptions = (id: string, options: Options) =>
  applyState(withOptions(shell.get(), id, options))

// Called only by the components of the shell

/** Closes all modals. The other screens stay, but are mounted again: that closes none of them, as with a new root. */
export const renewScreens = () => {
  const before = shell.get()
  changeState(withoutModals(before))
  tellReplaced(before)
}

export const selectTab = (tabs: TabsItem, index: number) => applyState(withTab(shell.get(), tabs, index))
export const openMenu = (isOpen: boolean) => applyState(withMenu(shell.get(), isOpen))
export const closeScreen = (key: string) => applyState(withoutClosedScreen(shell.get(), key))
/** After a swipe back. Leaves the keyboard as it is: the person may have pressed a field already. */
export const removeClosedScreen = (key: string) => changeState(withoutClosedScreen(shell.get(), key))

// The hardware back button

/** Returns false if there is nothing to go back to. The system then leaves the app. */
export const goBack = () => {
  if ([...backHandlers.get()].reverse().some(handler => handler())) return true
  const next = afterGoingBack(shell.get(), optionsOf)
  if (next === shell.get()) return false
  applyState(next)
  return true
}

/** How many times the back button can be pressed before it leaves the app. */
export const stepsBack = () => {
  let steps = backHandlers.get().length ? 1 : 0
  for (let state = shell.get(); ; steps++) {
    const next = afterGoingBack(state, optionsOf)
    if (next === state) return steps
    state = next
  }
}

export const onCanGoBackChange = (listener: () => void) => {
  const unsubscribes = [shell.subscribe(listener), backHandlers.subscribe(listener)]
  return () => {
    for (const unsubscribe of unsubscribes) unsubscribe()
  }
}
