// What the app can do with the navigation shell. Operations take effect before they return. Their promises resolve to the id
// of what was shown or changed, and reject if that isn't shown.

import { createComponent, createItem, createStackOrComponent } from './model/createItem'
import { componentsOf } from './model/findItems'
import { withoutScreen } from './model/goingBack'
import type { Item, ShellState } from './model/items'
import { withoutModal, withoutOverlay, withOverlay } from './model/layers'
import { withMenu } from './model/menu'
import { withOptions } from './model/options'
import { withProps } from './model/props'
import {
  withFirstScreenOnly,
  withOtherScreens,
  withoutScreensAbove,
  withoutTopScreen,
  withPushedScreen,
} from './model/stacks'
import { withSelectedTab } from './model/tabs'
import { isRegistered } from './registry'
import { shellState, updateShell, withdrawnKey } from './shellState'
import type { ComponentNode, LayoutNode, Options, Props, StackNode } from './types'

type Operation = (state: ShellState) => ShellState

const run = (id: string, operation: Operation): Promise<string> => {
  const done = new Promise<string>(resolve => {
    updateShell(operation(shellState.get()))
    resolve(id)
  })
  // Most callers ignore the promise. Without this line, rejections would be reported as errors of the program.
  done.catch(() => {})
  return done
}

/** For operations that show a new item. If its component isn't registered, nothing happens, and the promise resolves to "". */
const runIfRegistered = (item: Item, operation: Operation) =>
  componentsOf(item).some(({ name }) => isRegistered(name)) ? run(item.id, operation) : Promise.resolve('')

/** Replaces the root, and closes all modals. Overlays stay. */
export const setRoot = ({ root: node }: { root: LayoutNode }) => {
  const root = createItem(node)
  return run(root.id, state => ({ ...state, root, modals: [] }))
}

/**
 * Adds a screen to the stack that has this id, or that a screen with this id is on. With `replacesSameId`, screens on the
 * stack that have the same id as the new one are removed.
 */
export const push = (id: string, node: ComponentNode, { replacesSameId = false } = {}) => {
  const screen = createComponent(node)
  return runIfRegistered(screen, state => withPushedScreen(state, id, screen, { replacesSameId }))
}
/** Removes the top screen of a stack, unless it is the only one. */
export const pop = (id: string) => run(id, state => withoutTopScreen(state, id))
/** Removes all screens above this one. */
export const popTo = (screenId: string) => run(screenId, state => withoutScreensAbove(state, screenId))
/** Removes all screens of a stack but the first one. */
export const popToRoot = (id: string) => run(id, state => withFirstScreenOnly(state, id))
/** Replaces all screens on a stack. */
export const setStackRoot = (id: string, nodes: ComponentNode[]) =>
  run(id, state => withOtherScreens(state, id, nodes.map(createComponent)))

/** Opens a modal above everything but the overlays. */
export const showModal = (node: ComponentNode | StackNode) => {
  const modal = createStackOrComponent(node)
  return runIfRegistered(modal, state => ({ ...state, modals: [...state.modals, modal] }))
}
/** Closes the modal that has this id, or that contains the screen with this id, even if others lie above it. */
export const dismissModal = (id: string) => run(id, state => withoutModal(state, id))
/**
 * Closes the modal with this key although nobody has asked for that, for example because its content is outdated. For a second,
 * presses that were meant for it have no effect on what was below.
 */
export const withdrawModal = (key: string) => {
  const wasOnTop = shellState.get().modals.at(-1)?.key === key
  updateShell(withoutScreen(shellState.get(), key))
  if (wasOnTop) withdrawnKey.set(key)
}
/** Closes all modals. */
export const dismissAllModals = () => run('', state => ({ ...state, modals: [] }))

/** Shows a component above the root and all modals. If it is already shown with this id, it only gets the new props. */
export const showOverlay = (node: ComponentNode) => {
  const overlay = createComponent(node)
  return runIfRegistered(overlay, state => withOverlay(state, overlay))
}
/** Closes the overlay with this id. */
export const dismissOverlay = (id: string) => run(id, state => withoutOverlay(state, id))

/** Changes props of the component with this id. If there is none yet, the next component with this id gets them. */
export const updateProps = (id: string, props: Props) => updateShell(withProps(shellState.get(), id, props))

/** Changes options of the screen, tab or other item with this id. */
export const mergeOptions = (id: string, options: Options) =>
  updateShell(withOptions(shellState.get(), id, options))

// The last two are for the shell's own components. The app uses options for the same.

export const selectTab = (tabsKey: string, index: number) =>
  updateShell(withSelectedTab(shellState.get(), tabsKey, index))
export const setMenuOpen = (isOpen: boolean) => updateShell(withMenu(shellState.get(), { isOpen }))
