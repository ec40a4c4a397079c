import { hideKeyboard } from '../keyboard'
import { platformName } from '../name'
import { emit } from './events'
import { componentsOf, topScreenOf } from './model/findItems'
import { EMPTY_STATE, type ShellState } from './model/items'
import { deliverPendingProps } from './model/props'
import { observable } from './observable'

/** Everything that the app shows now. To change it, call `updateShell`, which also emits the events about closed modals. */
export const shellState = observable<ShellState>(EMPTY_STATE)

/** The key of the last modal that was closed by `withdrawModal`. Empty if there was none. */
export const withdrawnKey = observable('')

/** Shows another state. If another screen comes to the top, the on-screen keyboard closes. */
export const updateShell = (next: ShellState) => {
  const isSameScreen = topScreenKey(next) === topScreenKey(shellState.get())
  // Phones would leave the keyboard open above the next screen. Browsers close it with the focused field.
  if (!isSameScreen && platformName !== 'web') hideKeyboard()
  updateShellKeepingKeyboard(next)
}

/** Ignores overlays and the side menu: a banner that appears must not close the keyboard. */
const topScreenKey = ({ root, modals }: ShellState) => {
  const layer = modals.at(-1) ?? root
  return layer && topScreenOf(layer).key
}

/** Shows another state, and leaves the on-screen keyboard as it is. */
export const updateShellKeepingKeyboard = (next: ShellState) => {
  const previous = shellState.get()
  shellState.set(deliverPendingProps(next))

  // The events come last, so that their listeners find the new state.
  const openKeys = next.modals.map(({ key }) => key)
  const dismissedModals = previous.modals.filter(({ key }) => !openKeys.includes(key))
  for (const { id, key } of dismissedModals.flatMap(componentsOf))
    emit('modalDismissed', { componentId: id, key })

  // A new root also closes all modals, so their components get both events.
  const isRootReplaced = previous.root && previous.root.key !== next.root?.key
  if (isRootReplaced) emitReplaced(previous)
}

/** Tells all components of the root and the modals that they will be unmounted, although nobody has closed them. */
export const emitReplaced = ({ root, modals }: ShellState) => {
  const items = root ? [root, ...modals] : modals
  for (const { id, key } of items.flatMap(componentsOf)) emit('replaced', { componentId: id, key })
}
