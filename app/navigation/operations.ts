// The ways to open and close a screen. The functions whose names end in "er" return a function for one screen: most functions
// such as `navigateToAddWeightModal` are made by them.

import {
  type ComponentNode,
  dismissModal,
  dismissOverlay,
  isInRoot,
  pop,
  push,
  showModal,
  showOverlay,
} from '@zelto/platform/navigation'
import { type ModalId, modalKindOf } from './modalTable'
import { screen } from './rootLayout'
import { CONTACT_SUPPORT_SCREEN_ID, REQUEST_SUPPLIES_SCREEN_ID, type ScreenId } from './screenIds'
import { type ArgumentsFor, type Props } from './screenProps'

const DOUBLE_PRESS_MS = 250
const recentPresses = new Set<string>()

/** Records a press that opens something. Returns whether it is the second half of a double press. */
const recordPress = (key: string): { isDoublePress: boolean } => {
  const isDoublePress = recentPresses.has(key)
  if (!isDoublePress) {
    recentPresses.add(key)
    setTimeout(() => recentPresses.delete(key), DOUBLE_PRESS_MS)
  }
  return { isDoublePress }
}

/**
 * Forms that send a request, and keep their draft while they lie on a stack. Opening one again removes the earlier one from
 * the stack. Otherwise the person might return to its old draft later, and send the same request twice.
 */
const REQUEST_FORMS: (string | undefined)[] = [CONTACT_SUPPORT_SCREEN_ID, REQUEST_SUPPLIES_SCREEN_ID]

/**
 * Puts a screen on top of a stack. `stackId` is the id of the stack, or of any screen on it. Resolves to the id of the
 * screen, or to "" for the second press of a double press, which opens nothing.
 */
export const pushOnce = async (stackId: string, node: ComponentNode): Promise<string> => {
  const { id } = node.component
  const { isDoublePress } = recordPress(`${stackId} ${id}`)
  // If the screen isn't there any more, the person has already closed it, and wants to open it again.
  if (isDoublePress && isInRoot(id)) return ''
  return push(stackId, node, { replacesSameId: REQUEST_FORMS.includes(id) })
}

export const screenPusher =
  <Id extends ScreenId>(stackId: string, id: Id) =>
  (...[passProps]: ArgumentsFor<Id>) =>
    pushOnce(stackId, screen(id, passProps))

/** For functions that go back to the previous screen of a stack. */
export const stackPopper = (stackId: string) => () => pop(stackId)

/**
 * Opens a modal with the top bar and the guard against double presses that `modalTable` gives it. The guard drops a second
 * press with the same `guardKey`, and the result is then "".
 */
export const openModal = async (id: ModalId, passProps?: Props, guardKey: string = id): Promise<string> => {
  const { hasTopBar, isGuarded } = modalKindOf(id)
  if (isGuarded && recordPress(guardKey).isDoublePress) return ''
  const modal = screen(id, passProps)
  return showModal(hasTopBar ? { stack: { children: [modal] } } : modal)
}

export const modalOpener =
  <Id extends ModalId>(id: Id) =>
  (...[passProps]: ArgumentsFor<Id>) =>
    openModal(id, passProps)

export const overlayOpener =
  <Id extends ScreenId>(id: Id) =>
  (...[passProps]: ArgumentsFor<Id>): Promise<string> =>
    showOverlay(screen(id, passProps))

export const modalDismisser = (id: ModalId) => () => dismissModal(id)
export const overlayDismisser = (id: ScreenId) => () => dismissOverlay(id)
