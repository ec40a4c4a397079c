import { dismissModal, dismissOverlay, push, showModal, showOverlay } from '@zelto/platform/navigation'
import { type ScreenPair } from './rootLayout'

// What the navigate and dismiss functions are made of: each of them is one line that names its screen.

type Props = Record<string, unknown>

const node = ([id, name]: ScreenPair, passProps?: Props) => ({ component: { id, name, passProps } })

/** Lays the screen on a stack, which is named by its own id or by that of a screen on it. */
export const pushes =
  (stackId: string, pair: ScreenPair) =>
  (passProps?: Props): Promise<string> =>
    push(stackId, node(pair, passProps))

export const opensModal =
  (pair: ScreenPair) =>
  (passProps?: Props): Promise<string> =>
    showModal(node(pair, passProps))

/** A modal with a top bar of its own. */
export const opensStackedModal =
  (pair: ScreenPair) =>
  (passProps?: Props): Promise<string> =>
    showModal({ stack: { children: [node(pair, passProps)] } })

export const opensOverlay =
  (pair: ScreenPair) =>
  (passProps?: Props): Promise<string> =>
    showOverlay(node(pair, passProps))

export const dismissesModal = (id: string) => () => dismissModal(id)
export const dismissesOverlay = (id: string) => () => dismissOverlay(id)
