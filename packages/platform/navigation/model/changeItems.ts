import type { Item, ShellState } from './items'

/** Returns a changed copy of the item, of the same kind, or the item itself if nothing about it changes. */
type Change = (item: Item) => Item

/**
 * Calls `change` with each item in the state, and returns the state with the results. An item without any change in it stays
 * the same object, so that its component doesn't render again. The state itself stays the same if nothing has changed at all.
 */
export const changeItems = (state: ShellState, change: Change): ShellState => {
  const root = state.root && changeItem(state.root, change)
  const modals = changeList(state.modals, change)
  const overlays = changeList(state.overlays, change)
  const isSame = root === state.root && modals === state.modals && overlays === state.overlays
  return isSame ? state : { ...state, root, modals, overlays }
}

const changeItem = <T extends Item>(original: T, change: Change): T => {
  const item = change(original)
  if (item.kind === 'component') return item as T
  if (item.kind === 'menu') {
    const left = changeItem(item.left, change)
    const center = changeItem(item.center, change)
    const isSame = left === item.left && center === item.center
    return (isSame ? item : { ...item, left, center }) as T
  }
  const children = changeList<Item>(item.children, change)
  return (children === item.children ? item : { ...item, children }) as T
}

const changeList = <T extends Item>(items: T[], change: Change): T[] => {
  const changed = items.map(item => changeItem(item, change))
  return changed.some((item, index) => item !== items[index]) ? changed : items
}
