import { changeItems } from './changeItems'
import type { ShellState } from './items'

/** Opens or closes the side menu. Does nothing if the root has none. */
export const withMenu = (state: ShellState, { isOpen }: { isOpen: boolean }) =>
  changeItems(state, item => (item.kind === 'menu' && item.isOpen !== isOpen ? { ...item, isOpen } : item))
