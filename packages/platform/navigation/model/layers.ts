import { containsId, notShownError } from './findItems'
import type { ComponentItem, ShellState } from './items'

/** Closes the topmost modal that has this id, or that contains a screen with this id. Modals above it stay open. */
export const withoutModal = (state: ShellState, id: string): ShellState => {
  const modal = state.modals.findLast(each => containsId(each, id))
  if (!modal) throw notShownError(id)
  return { ...state, modals: state.modals.filter(each => each !== modal) }
}

/** An overlay that is already shown keeps its key. So its component stays mounted, and gets the new props. */
export const withOverlay = (state: ShellState, overlay: ComponentItem): ShellState => {
  const shown = state.overlays.find(({ id, name }) => id === overlay.id && name === overlay.name)
  if (!shown) return { ...state, overlays: [...state.overlays, overlay] }
  const updated = { ...overlay, key: shown.key }
  return { ...state, overlays: state.overlays.map(each => (each === shown ? updated : each)) }
}

export const withoutOverlay = (state: ShellState, id: string): ShellState => {
  const overlay = state.overlays.findLast(each => each.id === id)
  if (!overlay) throw notShownError(id)
  return { ...state, overlays: state.overlays.filter(each => each !== overlay) }
}
