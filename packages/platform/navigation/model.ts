import { mergeAll } from './options'
import type {
  BottomTabsNode,
  ComponentNode,
  LayoutNode,
  Options,
  Props,
  SideMenuNode,
  StackNode,
} from './types'

// Everything that the shell shows is one immutable state, and each operation is a function from one state to the next.
// Callers choose the ids, and one screen may be in two tabs at once, so each item also has a unique `key`.

interface ItemBase {
  key: string
  id: string
  options: Options
}
export interface ComponentItem extends ItemBase {
  kind: 'component'
  name: string
  passProps: Props
}
export interface StackItem extends ItemBase {
  kind: 'stack'
  children: ComponentItem[]
}
export interface TabsItem extends ItemBase {
  kind: 'tabs'
  children: (StackItem | ComponentItem)[]
  /** The indexes of the tabs selected so far, without duplicates. The last one is the selected tab. */
  history: number[]
}
export interface MenuItem extends ItemBase {
  kind: 'menu'
  left: ComponentItem
  center: TabsItem | StackItem
  isOpen: boolean
}
export type Item = ComponentItem | StackItem | TabsItem | MenuItem

export interface ShellState {
  root: Item | null
  modals: (ComponentItem | StackItem)[]
  overlays: ComponentItem[]
  /** Props set for ids that no component has yet. */
  pendingProps: Record<string, Props>
}

export const EMPTY_STATE: ShellState = { root: null, modals: [], overlays: [], pendingProps: {} }

const notShownError = (id: string) => new Error(`${id} is not on show`)

export const selectedTabOf = (tabs: TabsItem) => tabs.children[tabs.history.at(-1) ?? 0]!

/** The item and everything in it, visible items first. */
const withDescendants = (item: Item): Item[] => {
  if (item.kind === 'stack') return [item, ...[...item.children].reverse()]
  if (item.kind === 'tabs') {
    const open = selectedTabOf(item)
    return [
      item,
      ...withDescendants(open),
      ...item.children.filter(tab => tab !== open).flatMap(withDescendants),
    ]
  }
  if (item.kind === 'menu') return [item, ...withDescendants(item.center), item.left]
  return [item]
}
const allItems = ({ root, modals, overlays }: ShellState): Item[] => [
  ...overlays,
  ...[...modals].reverse().flatMap(withDescendants),
  ...(root ? withDescendants(root) : []),
]
const containsId = (item: Item, id: string) => withDescendants(item).some(each => each.id === id)

export const componentsOf = (item: Item) => withDescendants(item).filter(each => each.kind === 'component')

/** Updates the item with this key. Items that don't contain it stay the same objects. */
const updateItem = <T extends Item>(item: T, key: string, change: (item: any) => Item): T => {
  if (item.key === key) return change(item) as T
  const updateChildren = <C extends Item>(children: C[]) => {
    const next = children.map(child => updateItem(child, key, change))
    return next.some((child, i) => child !== children[i]) ? next : children
  }
  if (item.kind === 'stack' || item.kind === 'tabs') {
    const children = updateChildren<Item>(item.children)
    return children === item.children ? item : { ...item, children }
  }
  if (item.kind === 'menu') {
    const left = updateItem(item.left, key, change)
    const center = updateItem(item.center, key, change)
    return left === item.left && center === item.center ? item : { ...item, left, center }
  }
  return item
}
const updateInState = <T extends Item>(
  state: ShellState,
  target: T,
  change: (item: T) => Item,
): ShellState => ({
  ...state,
  root: state.root && updateItem(state.root, target.key, change),
  modals: state.modals.map(modal => updateItem(modal, target.key, change)),
  overlays: state.overlays.map(overlay => updateItem(overlay, target.key, change)),
})

// Creating items

let createdItems = 0
const createIds = (kind: string, id: string | undefined) => {
  const key = `${kind}-${++createdItems}`
  return { key, id: id ?? key }
}

const tabIndexOf = ({ children }: Pick<TabsItem, 'children'>, { bottomTabs }: Options) => {
  const { currentTabId, currentTabIndex } = bottomTabs ?? {}
  const index =
    currentTabId === undefined ? currentTabIndex : children.findIndex(tab => tab.id === currentTabId)
  return index !== undefined && children[index] ? index : undefined
}

/** Removes one-time commands, such as selecting a tab, so that they aren't repeated each time the options are read. */
const withoutCommands = (options: Options = {}): Options => {
  const { currentTabId: _id, currentTabIndex: _index, ...bottomTabs } = options.bottomTabs ?? {}
  const { visible: _visible, ...left } = options.sideMenu?.left ?? {}
  return {
    ...options,
    ...(options.bottomTabs && { bottomTabs }),
    ...(options.sideMenu?.left && { sideMenu: { ...options.sideMenu, left } }),
  }
}

function build(state: ShellState, layout: ComponentNode): ComponentItem
function build(state: ShellState, layout: ComponentNode | StackNode): ComponentItem | StackItem
function build(state: ShellState, layout: BottomTabsNode | StackNode): TabsItem | StackItem
function build(state: ShellState, layout: LayoutNode): Item
function build(state: ShellState, layout: LayoutNode): Item {
  if ('component' in layout) {
    const { id, name, passProps, options } = layout.component
    return {
      kind: 'component',
      ...createIds(name, id),
      name,
      passProps: { ...(id !== undefined && state.pendingProps[id]), ...passProps },
      options: withoutCommands(options),
    }
  }
  if ('stack' in layout) {
    const { id, children, options } = layout.stack
    return {
      kind: 'stack',
      ...createIds('stack', id),
      children: children.map(child => build(state, child)),
      options: withoutCommands(options),
    }
  }
  if ('bottomTabs' in layout) {
    const { id, options = {} } = layout.bottomTabs
    const children = layout.bottomTabs.children.map(child => build(state, child))
    const first = tabIndexOf({ children }, options) ?? 0
    return {
      kind: 'tabs',
      ...createIds('tabs', id),
      children,
      history: [first],
      options: withoutCommands(options),
    }
  }
  const { id, left, center, options } = (layout as SideMenuNode).sideMenu
  return {
    kind: 'menu',
    ...createIds('menu', id),
    left: build(state, left),
    center: build(state, center),
    isOpen: options?.sideMenu?.left?.visible ?? false,
    options: withoutCommands(options),
  }
}

/** Removes the pending props that these new items have received. */
const withoutUsedProps = (state: ShellState, ...items: Item[]): ShellState => {
  const used = items.flatMap(componentsOf).filter(({ id }) => id in state.pendingProps)
  if (!used.length) return state
  const pendingProps = { ...state.pendingProps }
  for (const { id } of used) delete pendingProps[id]
  return { ...state, pendingProps }
}

// Operations. Those that need a target throw an error if it isn't shown.

type ShowResult = [next: ShellState, id: string]

/** Replaces the root and closes all modals. Overlays stay. */
export const withRoot = (state: ShellState, layout: LayoutNode): ShowResult => {
  const root = build(state, layout)
  return [withoutUsedProps({ ...state, root, modals: [] }, root), root.id]
}

const findStack = (state: ShellState, id: string) => {
  const stack = allItems(state).find(
    (item): item is StackItem =>
      item.kind === 'stack' && (item.id === id || item.children.some(child => child.id === id)),
  )
  if (!stack) throw notShownError(id)
  return stack
}
const withChildren = (state: ShellState, stack: StackItem, children: ComponentItem[]) =>
  updateInState(state, stack, () => ({ ...stack, children }))

/** With `isOnly` it takes the place of those on the stack that have the same id. */
export const withPushedScreen = (
  state: ShellState,
  id: string,
  layout: ComponentNode,
  isOnly: boolean,
): ShowResult => {
  const stack = findStack(state, id)
  const screen = build(state, layout)
  const [first, ...others] = stack.children
  const below = isOnly ? others.filter(each => each.id !== screen.id) : others
  return [withoutUsedProps(withChildren(state, stack, [first!, ...below, screen]), screen), screen.id]
}

/** Removes the top screen, unless it is the only one in its stack. */
export const withoutTopScreen = (state: ShellState, id: string) => {
  const stack = findStack(state, id)
  return stack.children.length > 1 ? withChildren(state, stack, stack.children.slice(0, -1)) : state
}

export const withoutScreensAbove = (state: ShellState, componentId: string) => {
  const stack = findStack(state, componentId)
  const index = stack.children.findLastIndex(child => child.id === componentId)
  if (index < 0) throw notShownError(componentId)
  return withChildren(state, stack, stack.children.slice(0, index + 1))
}

export const withFirstScreenOnly = (state: ShellState, id: string) => {
  const stack = findStack(state, id)
  return stack.children.length > 1 ? withChildren(state, stack, stack.children.slice(0, 1)) : state
}

export const withStackRoot = (state: ShellState, id: string, layouts: ComponentNode[]) => {
  if (!layouts.length) throw new Error('A stack needs a screen')
  const stack = findStack(state, id)
  const screens = layouts.map(layout => build(state, layout))
  return withoutUsedProps(withChildren(state, stack, screens), ...screens)
}

/** Removes a screen that the system's own gesture has closed, and all screens above it. */
export const withoutClosedScreen = (state: ShellState, key: string): ShellState => {
  if (state.modals.some(modal => modal.key === key))
    return { ...state, modals: state.modals.filter(modal => modal.key !== key) }
  const stack = allItems(state).find(
    (item): item is StackItem => item.kind === 'stack' && item.children.some(child => child.key === key),
  )
  const index = stack?.children.findIndex(child => child.key === key) ?? 0
  return stack && index > 0 ? withChildren(state, stack, stack.children.slice(0, index)) : state
}

export const withModal = (state: ShellState, layout: ComponentNode | StackNode): ShowResult => {
  const modal = build(state, layout)
  return [withoutUsedProps({ ...state, modals: [...state.modals, modal] }, modal), modal.id]
}

export const withoutModal = (state: ShellState, id: string): ShellState => {
  const modal = state.modals.findLast(each => containsId(each, id))
  if (!modal) throw notShownError(id)
  return { ...state, modals: state.modals.filter(each => each !== modal) }
}

export const withoutModals = (state: ShellState): ShellState =>
  state.modals.length ? { ...state, modals: [] } : state

/** If the overlay is already shown, it stays mounted and gets the new props. */
export const withOverlay = (state: ShellState, layout: ComponentNode): ShowResult => {
  const overlay = build(state, layout)
  const shown = state.overlays.find(({ id, name }) => id === overlay.id && name === overlay.name)
  const overlays = shown
    ? state.overlays.map(each => (each === shown ? { ...overlay, key: shown.key } : each))
    : [...state.overlays, overlay]
  return [withoutUsedProps({ ...state, overlays }, overlay), overlay.id]
}

export const withoutOverlay = (state: ShellState, id: string): ShellState => {
  const overlay = state.overlays.findLast(each => each.id === id)
  if (!overlay) throw notShownError(id)
  return { ...state, overlays: state.overlays.filter(each => each !== overlay) }
}

/** Props that are set to undefined are removed. */
const changeProps = (before: Props, change: Props) =>
  Object.fromEntries(Object.entries({ ...before, ...change }).filter(([, value]) => value !== undefined))

export const withProps = (state: ShellState, id: string, props: Props): ShellState => {
  const shown = allItems(state).filter(item => item.kind === 'component' && item.id === id) as ComponentItem[]
  if (!shown.length)
    return {
      ...state,
      pendingProps: { ...state.pendingProps, [id]: changeProps(state.pendingProps[id] ?? {}, props) },
    }
  return shown.reduce(
    (next, item) =>
      updateInState(next, item, each => ({ ...each, passProps: changeProps(each.passProps, props) })),
    state,
  )
}

export const withTab = (state: ShellState, tabs: TabsItem, index: number) =>
  tabs.history.at(-1) === index
    ? state
    : updateInState(state, tabs, each => ({
        ...each,
        history: [...each.history.filter(earlier => earlier !== index), index],
      }))

export const withMenu = (state: ShellState, isOpen: boolean) =>
  state.root?.kind === 'menu' && state.root.isOpen !== isOpen
    ? { ...state, root: { ...state.root, isOpen } }
    : state

/** Does nothing if the id is not shown. Ignores options for tabs or a menu that the root doesn't have. */
export const withOptions = (state: ShellState, id: string, options: Options): ShellState => {
  const targets = allItems(state).filter(item => item.id === id)
  let next = targets.reduce(
    (current, item) =>
      updateInState(current, item, each => ({
        ...each,
        options: mergeAll(each.options, withoutCommands(options)),
      })),
    state,
  )
  const tabs = allItems(next).find((item): item is TabsItem => item.kind === 'tabs' && containsId(item, id))
  const index = tabs && tabIndexOf(tabs, options)
  if (tabs && index !== undefined) next = withTab(next, tabs, index)

  const isOpen = options.sideMenu?.left?.visible
  if (isOpen !== undefined && next.root && containsId(next.root, id)) next = withMenu(next, isOpen)
  // Screens can set the options of the menu around them with their own ids.
  const { root } = next
  if (options.sideMenu && root?.kind === 'menu' && root.id !== id && containsId(root, id)) {
    const { sideMenu } = withoutCommands(options)
    next = { ...next, root: { ...root, options: mergeAll(root.options, { sideMenu }) } }
  }
  return next
}

const visibleStackOf = (item: Item | null | undefined): StackItem | undefined => {
  if (item?.kind === 'menu') return visibleStackOf(item.center)
  if (item?.kind === 'tabs') return visibleStackOf(selectedTabOf(item))
  return item?.kind === 'stack' ? item : undefined
}

/**
 * What the hardware back button does, the first of these that is possible: close an overlay that intercepts touches,
 * close the menu, pop a screen, close a modal, return to the previous tab. Otherwise returns the same state.
 */
export const afterGoingBack = (state: ShellState, optionsOf: (item: Item) => Options): ShellState => {
  const overlay = state.overlays.findLast(each => optionsOf(each).overlay?.interceptTouches)
  if (overlay) return { ...state, overlays: state.overlays.filter(each => each !== overlay) }
  const modal = state.modals.at(-1)
  if (!modal && state.root?.kind === 'menu' && state.root.isOpen) return withMenu(state, false)
  const stack = visibleStackOf(modal ?? state.root)
  if (stack && stack.children.length > 1) return withChildren(state, stack, stack.children.slice(0, -1))
  if (modal) return { ...state, modals: state.modals.slice(0, -1) }
  const tabs = state.root?.kind === 'menu' ? state.root.center : state.root
  return tabs?.kind === 'tabs' &&
    tabs.history.length > 1 &&
    optionsOf(selectedTabOf(tabs)).bottomTab?.hardwareBack === 'previous'
    ? updateInState(state, tabs, each => ({ ...each, history: each.history.slice(0, -1) }))
    : state
}
