import type { ComponentItem, Item, ShellState, TabsItem } from './items'

export const selectedTabOf = (tabs: TabsItem) => tabs.children[tabs.history.at(-1)!]!

/** The screen on top of an item. Ignores the side menu, even if it is open. */
export const topScreenOf = (item: Item): ComponentItem => {
  if (item.kind === 'menu') return topScreenOf(item.center)
  if (item.kind === 'tabs') return topScreenOf(selectedTabOf(item))
  return item.kind === 'stack' ? item.children.at(-1)! : item
}

/** The item and everything in it, visible items first. */
const withDescendants = (item: Item): Item[] => {
  if (item.kind === 'component') return [item]
  if (item.kind === 'stack') return [item, ...[...item.children].reverse()]
  if (item.kind === 'menu') return [item, ...withDescendants(item.center), item.left]

  const selectedTab = selectedTabOf(item)
  const otherTabs = item.children.filter(tab => tab !== selectedTab)
  return [item, ...[selectedTab, ...otherTabs].flatMap(withDescendants)]
}

export const componentsOf = (item: Item) => withDescendants(item).filter(each => each.kind === 'component')

/** Whether the item itself or anything in it has this id. */
export const containsId = (item: Item, id: string) => withDescendants(item).some(each => each.id === id)

/** Everything in the state, visible items first. If several items have the same id, callers mean the first one. */
export const allItems = ({ root, modals, overlays }: ShellState): Item[] => [
  ...overlays,
  ...[...modals].reverse().flatMap(withDescendants),
  ...(root ? withDescendants(root) : []),
]

/** Thrown by operations whose target isn't shown. */
export const notShownError = (id: string) => new Error(`${id} is not on show`)
