import { interceptsTouches, optionsOf } from '../itemOptions'
import { changeItems } from './changeItems'
import { selectedTabOf, topScreenOf } from './findItems'
import type { ShellState } from './items'
import { withMenu } from './menu'

/**
 * Closes the modal with this key, or the screen with this key and all those above it on its stack. The first screen of a stack
 * stays, since there is nothing below it.
 */
export const withoutScreen = (state: ShellState, key: string): ShellState => {
  const modals = state.modals.filter(modal => modal.key !== key)
  if (modals.length < state.modals.length) return { ...state, modals }
  return changeItems(state, item => {
    if (item.kind !== 'stack') return item
    const index = item.children.findIndex(screen => screen.key === key)
    return index > 0 ? { ...item, children: item.children.slice(0, index) } : item
  })
}

/**
 * What a swipe back does: closes the modal with this key, or removes the screen with this key from its stack. Screens above it
 * stay: they have opened while the finger was still swiping.
 */
export const afterSwipeBack = (state: ShellState, key: string): ShellState => {
  if (state.modals.some(modal => modal.key === key)) return withoutScreen(state, key)
  return changeItems(state, item => {
    if (item.kind !== 'stack') return item
    const remaining = item.children.filter(screen => screen.key !== key)
    const wasOnStack = remaining.length < item.children.length
    return wasOnStack && remaining.length ? { ...item, children: remaining } : item
  })
}

/**
 * What the back button does: the first of these that is possible. Returns the same state if none is.
 * 1. Close the top overlay that intercepts touches.
 * 2. Close the side menu, unless a modal covers it.
 * 3. Remove the top screen from its stack, in the top modal or else in the root.
 * 4. Close the top modal.
 * 5. Return to the previous tab, if the selected tab has the option `hardwareBack: 'previous'`.
 */
export const afterGoingBack = (state: ShellState): ShellState => {
  const { root, modals, overlays } = state
  const overlay = overlays.findLast(interceptsTouches)
  if (overlay) return { ...state, overlays: overlays.filter(each => each !== overlay) }

  const topModal = modals.at(-1)
  if (!topModal && root?.kind === 'menu' && root.isOpen) return withMenu(state, { isOpen: false })

  const layer = topModal ?? root
  const popped = layer ? withoutScreen(state, topScreenOf(layer).key) : state
  // The state stays the same if the screen is the only one on its stack.
  const hasPopped = popped !== state
  if (hasPopped) return popped

  if (topModal) return withoutScreen(state, topModal.key)
  return withPreviousTab(state)
}

const withPreviousTab = (state: ShellState) =>
  changeItems(state, item => {
    if (item.kind !== 'tabs' || item.history.length < 2) return item
    const { bottomTab } = optionsOf(selectedTabOf(item))
    return bottomTab?.hardwareBack === 'previous' ? { ...item, history: item.history.slice(0, -1) } : item
  })
