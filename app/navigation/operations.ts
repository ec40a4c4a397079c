import { dismissModal, dismissOverlay, pop, push, showModal, showOverlay } from '@zelto/platform/navigation'
import { type ModalId, modalKindOf } from './modalTable'
import { screen } from './rootLayout'
import { type ScreenId } from './screenIds'

// Builders for the navigate and dismiss functions, so that most of those are a single line.

export type Props = Record<string, unknown>

/** `stackId` is the id of the stack, or of any screen on it. */
export const pushes =
  (stackId: string, id: ScreenId) =>
  (passProps?: Props): Promise<string> =>
    push(stackId, screen(id, passProps))

/** Takes the top screen off the stack. */
export const pops = (stackId: string) => () => pop(stackId)

const GUARD_MS = 250
const recentlyOpened = new Set<string>()

/** Opens a modal the way `modalTable` says. A press that the guard drops resolves to "". */
export const openModal = async (id: ModalId, passProps?: Props, guardKey: string = id): Promise<string> => {
  const { hasTopBar, isGuarded } = modalKindOf(id)
  if (isGuarded) {
    if (recentlyOpened.has(guardKey)) return ''
    recentlyOpened.add(guardKey)
    setTimeout(() => recentlyOpened.delete(guardKey), GUARD_MS)
  }
  const modal = screen(id, passProps)
  return showModal(hasTopBar ? { stack: { children: [modal] } } : modal)
}

export const opensModal =
  (id: ModalId) =>
  (passProps?: Props): Promise<string> =>
    openModal(id, passProps)

export const opensOverlay =
  (id: ScreenId) =>
  (passProps?: Props): Promise<string> =>
    showOverlay(screen(id, passProps))

export const dismissesModal = (id: ModalId) => () => dismissModal(id)
export const dismissesOverlay = (id: ScreenId) => () => dismissOverlay(id)
