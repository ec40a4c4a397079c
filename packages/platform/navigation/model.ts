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

// What is on show, as one immutable value, and every step as a function from one such value to the next.
// Callers choose ids, and the same screen may stand in two tabs at once: `key` tells the two apart.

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
  /** The places of the tabs chosen so far, each once, the open one last. */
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
  /** Properties given to an id before a component had it. */
  keptProps: Record<string, Props>
}

export const EMPTY: ShellState = { root: null, modals: [], overlays: [], keptProps: {} }

const notOnShow = (id: string) => new Error(`${id} is not on show`)

export const openTab = (tabs: TabsItem) => tabs.children[tabs.history.at(-1) ?? 0]!

/** The item and all that it holds, what is in sight first. */
const inside = (item: Item): Item[] => {
  if (item.kind === 'stack') return [item, ...[...item.children].reverse()]
  if (item.kind === 'tabs') {
    const open = openTab(item)
    return [item, ...inside(open), ...item.children.filter(tab => tab !== open).flatMap(inside)]
  }
  if (item.kind === 'menu') return [item, ...inside(item.center), item.left]
  return [item]
}
const everything = ({ root, modals, overlays }: ShellState): Item[] => [
  ...overlays,
  ...[...modals].reverse().flatMap(inside),
  ...(root ? inside(root) : []),
]
const holds = (item: Item, id: string) => inside(item).some(each => each.id === id)

export const componentsOf = (item: Item) => inside(item).filter(each => each.kind === 'component')

/** Changes one item wherever it stands; everything that doesn't hold it stays the same record. */
const replace = <T extends Item>(item: T, key: string, change: (item: any) => Item): T => {
  if (item.key === key) return change(item) as T
  const each = <C extends Item>(children: C[]) => {
    const next = children.map(child => replace(child, key, change))
    return next.some((child, i) => child !== children[i]) ? next : children
  }
  if (item.kind === 'stack' || item.kind === 'tabs') {
    const children = each<Item>(item.children)
    return children === item.children ? item : { ...item, children }
  }
  if (item.kind === 'menu') {
    const left = replace(item.left, key, change)
    const center = replace(item.center, key, change)
    return left === item.left && center === item.center ? item : { ...item, left, center }
  }
  return item
}
const replaceIn = <T extends Item>(state: ShellState, target: T, change: (item: T) => Item): ShellState => ({
  ...state,
  root: state.root && replace(state.root, target.key, change),
  modals: state.modals.map(modal => replace(modal, target.key, change)),
  overlays: state.overlays.map(overlay => replace(overlay, target.key, change)),
})

// Building

let made = 0
const identity = (kind: string, id: string | undefined) => {
  const key = `${kind}-${++made}`
  return { key, id: id ?? key }
}

const placeOfTab = ({ children }: Pick<TabsItem, 'children'>, { bottomTabs }: Options) => {
  const { currentTabId, currentTabIndex } = bottomTabs ?? {}
  const place =
    currentTabId === undefined ? currentTabIndex : children.findIndex(tab => tab.id === currentTabId)
  return place !== undefined && children[place] ? place : undefined
}

/** Takes out what is asked for once, so that it isn't done again each time the options are read. */
const lasting = (options: Options = {}): Options => {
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
      ...identity(name, id),
      name,
      passProps: { ...(id !== undefined && state.keptProps[id]), ...passProps },
      options: lasting(options),
    }
  }
  if ('stack' in layout) {
    const { id, children, options } = layout.stack
    return {
      kind: 'stack',
      ...identity('stack', id),
      children: children.map(child => build(state, child)),
      options: lasting(options),
    }
  }
  if ('bottomTabs' in layout) {
    const { id, options = {} } = layout.bottomTabs
    const children = layout.bottomTabs.children.map(child => build(state, child))
    const first = placeOfTab({ children }, options) ?? 0
    return { kind: 'tabs', ...identity('tabs', id), children, history: [first], options: lasting(options) }
  }
  const { id, left, center, options } = (layout as SideMenuNode).sideMenu
  return {
    kind: 'menu',
    ...identity('menu', id),
    left: build(state, left),
    center: build(state, center),
    isOpen: options?.sideMenu?.left?.visible ?? false,
    options: lasting(options),
  }
}

/** Drops the kept properties that a component has taken over. */
const delivered = (state: ShellState, ...items: Item[]): ShellState => {
  const taken = items.flatMap(componentsOf).filter(({ id }) => id in state.keptProps)
  if (!taken.length) return state
  const keptProps = { ...state.keptProps }
  for (const { id } of taken) delete keptProps[id]
  return { ...state, keptProps }
}

// Steps. Each throws when its target is not on show. Those that show something new answer with its id too.

type Shown = [next: ShellState, id: string]

/** The overlays outlive the root; the modals go with it. */
export const withRoot = (state: ShellState, layout: LayoutNode): Shown => {
  const root = build(state, layout)
  return [delivered({ ...state, root, modals: [] }, root), root.id]
}

const stackFor = (state: ShellState, id: string) => {
  const stack = everything(state).find(
    (item): item is StackItem =>
      item.kind === 'stack' && (item.id === id || item.children.some(child => child.id === id)),
  )
  if (!stack) throw notOnShow(id)
  return stack
}
const withChildren = (state: ShellState, stack: StackItem, children: ComponentItem[]) =>
  replaceIn(state, stack, () => ({ ...stack, children }))

export const pushed = (state: ShellState, id: string, layout: ComponentNode): Shown => {
  const stack = stackFor(state, id)
  const screen = build(state, layout)
  return [delivered(withChildren(state, stack, [...stack.children, screen]), screen), screen.id]
}

/** Takes the top screen off. The first screen of a stack stays. */
export const popped = (state: ShellState, id: string) => {
  const stack = stackFor(state, id)
  return stack.children.length > 1 ? withChildren(state, stack, stack.children.slice(0, -1)) : state
}

export const poppedTo = (state: ShellState, componentId: string) => {
  const stack = stackFor(state, componentId)
  const place = stack.children.findLastIndex(child => child.id === componentId)
  if (place < 0) throw notOnShow(componentId)
  return withChildren(state, stack, stack.children.slice(0, place + 1))
}

export const poppedToRoot = (state: ShellState, id: string) => {
  const stack = stackFor(state, id)
  return stack.children.length > 1 ? withChildren(state, stack, stack.children.slice(0, 1)) : state
}

export const withStackRoot = (state: ShellState, id: string, layouts: ComponentNode[]) => {
  if (!layouts.length) throw new Error('A stack needs a screen')
  const stack = stackFor(state, id)
  const screens = layouts.map(layout => build(state, layout))
  return delivered(withChildren(state, stack, screens), ...screens)
}

/** The system has closed a screen by its own gesture: it goes, with whatever lay above it. */
export const closedBySystem = (state: ShellState, key: string): ShellState => {
  if (state.modals.some(modal => modal.key === key))
    return { ...state, modals: state.modals.filter(modal => modal.key !== key) }
  const stack = everything(state).find(
    (item): item is StackItem => item.kind === 'stack' && item.children.some(child => child.key === key),
  )
  const place = stack?.children.findIndex(child => child.key === key) ?? 0
  return stack && place > 0 ? withChildren(state, stack, stack.children.slice(0, place)) : state
}

export const withModal = (state: ShellState, layout: ComponentNode | StackNode): Shown => {
  const modal = build(state, layout)
  return [delivered({ ...state, modals: [...state.modals, modal] }, modal), modal.id]
}

export const withoutModal = (state: ShellState, id: string): ShellState => {
  const modal = state.modals.findLast(each => holds(each, id))
  if (!modal) throw notOnShow(id)
  return { ...state, modals: state.modals.filter(each => each !== modal) }
}

export const withoutModals = (state: ShellState): ShellState =>
  state.modals.length ? { ...state, modals: [] } : state

/** One that is on show already stays where it is and takes the new properties. */
export const withOverlay = (state: ShellState, layout: ComponentNode): Shown => {
  const overlay = build(state, layout)
  const shown = state.overlays.find(({ id, name }) => id === overlay.id && name === overlay.name)
  const overlays = shown
    ? state.overlays.map(each => (each === shown ? { ...overlay, key: shown.key } : each))
    : [...state.overlays, overlay]
  return [delivered({ ...state, overlays }, overlay), overlay.id]
}

export const withoutOverlay = (state: ShellState, id: string): ShellState => {
  const overlay = state.overlays.findLast(each => each.id === id)
  if (!overlay) throw notOnShow(id)
  return { ...state, overlays: state.overlays.filter(each => each !== overlay) }
}

/** A property given as undefined is taken away. */
const changeProps = (before: Props, change: Props) =>
  Object.fromEntries(Object.entries({ ...before, ...change }).filter(([, value]) => value !== undefined))

export const withProps = (state: ShellState, id: string, props: Props): ShellState => {
  const shown = everything(state).filter(
    item => item.kind === 'component' && item.id === id,
  ) as ComponentItem[]
  if (!shown.length)
    return {
      ...state,
      keptProps: { ...state.keptProps, [id]: changeProps(state.keptProps[id] ?? {}, props) },
    }
  return shown.reduce(
    (next, item) =>
      replaceIn(next, item, each => ({ ...each, passProps: changeProps(each.passProps, props) })),
    state,
  )
}

export const withTab = (state: ShellState, tabs: TabsItem, place: number) =>
  tabs.history.at(-1) === place
    ? state
    : replaceIn(state, tabs, each => ({
        ...each,
        history: [...each.history.filter(earlier => earlier !== place), place],
      }))

export const withMenu = (state: ShellState, isOpen: boolean) =>
  state.root?.kind === 'menu' && state.root.isOpen !== isOpen
    ? { ...state, root: { ...state.root, isOpen } }
    : state

/** An id that is not on show, and a tab or a menu that the root doesn't have, change nothing. */
export const withOptions = (state: ShellState, id: string, options: Options): ShellState => {
  const targets = everything(state).filter(item => item.id === id)
  let next = targets.reduce(
    (so, item) =>
      replaceIn(so, item, each => ({ ...each, options: mergeAll(each.options, lasting(options)) })),
    state,
  )
  const tabs = everything(next).find((item): item is TabsItem => item.kind === 'tabs' && holds(item, id))
  const place = tabs && placeOfTab(tabs, options)
  if (tabs && place !== undefined) next = withTab(next, tabs, place)

  const isOpen = options.sideMenu?.left?.visible
  if (isOpen !== undefined && next.root && holds(next.root, id)) next = withMenu(next, isOpen)
  // Screens speak of the menu around them by their own ids.
  const { root } = next
  if (options.sideMenu && root?.kind === 'menu' && root.id !== id && holds(root, id)) {
    const { sideMenu } = lasting(options)
    next = { ...next, root: { ...root, options: mergeAll(root.options, { sideMenu }) } }
  }
  return next
}

const openStack = (item: Item | null | undefined): StackItem | undefined => {
  if (item?.kind === 'menu') return openStack(item.center)
  if (item?.kind === 'tabs') return openStack(openTab(item))
  return item?.kind === 'stack' ? item : undefined
}

/**
 * What the hardware button does: close an overlay that takes every touch, close the menu, pop a screen, close a modal,
 * return to the tab chosen before. The same state means that nothing is left to go back to.
 */
export const wentBack = (state: ShellState, optionsOf: (item: Item) => Options): ShellState => {
  const overlay = state.overlays.findLast(each => optionsOf(each).overlay?.interceptTouches)
  if (overlay) return { ...state, overlays: state.overlays.filter(each => each !== overlay) }
  const modal = state.modals.at(-1)
  if (!modal && state.root?.kind === 'menu' && state.root.isOpen) return withMenu(state, false)
  const stack = openStack(modal ?? state.root)
  if (stack && stack.children.length > 1) return withChildren(state, stack, stack.children.slice(0, -1))
  if (modal) return { ...state, modals: state.modals.slice(0, -1) }
  const tabs = state.root?.kind === 'menu' ? state.root.center : state.root
  return tabs?.kind === 'tabs' &&
    tabs.history.length > 1 &&
    optionsOf(openTab(tabs)).bottomTab?.hardwareBack === 'previous'
    ? replaceIn(state, tabs, each => ({ ...each, history: each.history.slice(0, -1) }))
    : state
}
