import { dismissModal, dismissOverlay, push, showModal, showOverlay } from '@zelto/platform/navigation'
import { screen } from './rootLayout'
import { type ScreenId } from './screenIds'

// Builders for the navigate and dismiss functions, so that each of those is a single line.

type Props = Record<string, unknown>

/** `stackId` is the id of the stack, or of any screen on it. */
export const pushes =
  (stackId: string, id: ScreenId) =>
  (passProps?: Props): Promise<string> =>
    push(stackId, screen(id, passProps))

export const opensModal =
  (id: ScreenId) =>
  (passProps?: Props): Promise<string> =>
    showModal(screen(id, passProps))

/** A modal with a top bar of its own. */
export const opensStackedModal =
  (id: ScreenId) =>
  (passProps?: Props): Promise<string> =>
    showModal({ stack: { children: [screen(id, passProps)] } })

export const opensOverlay =
  (id: ScreenId) =>
  (passProps?: Props): Promise<string> =>
    showOverlay(screen(id, passProps))

export const dismissesModal = (id: ScreenId) => () => dismissModal(id)
export const dismissesOverlay = (id: ScreenId) => () => dismissOverlay(id)
