import type { Options, Props } from '../types'

// Everything that the shell shows is one immutable state, which consists of items. Each operation, such as opening a modal,
// turns this state into the next one.

export interface ShellState {
  root: Item | null
  /** Each covers the root and the modals before it. */
  modals: (ComponentItem | StackItem)[]
  /** Overlays lie above the root and all modals. */
  overlays: ComponentItem[]
  /** Props that the app has set for an id before there was a component with it. The next one gets them. */
  pendingProps: Record<string, Props>
}

export const EMPTY_STATE: ShellState = { root: null, modals: [], overlays: [], pendingProps: {} }

export type Item = ComponentItem | StackItem | TabsItem | MenuItem

interface ItemBase {
  /** Unique, unlike the id: the same screen may be open in two tabs at once. */
  key: string
  /** Chosen by the app, which refers to the item by it. */
  id: string
  options: Options
}

/** A registered component: a screen, an overlay, or the content of the side menu. */
export interface ComponentItem extends ItemBase {
  kind: 'component'
  /** The name under which the component is registered. */
  name: string
  passProps: Props
}

export interface StackItem extends ItemBase {
  kind: 'stack'
  /** At least one screen. The last one covers the others. */
  children: ComponentItem[]
}

export interface TabsItem extends ItemBase {
  kind: 'tabs'
  children: (StackItem | ComponentItem)[]
  /** The indexes of the tabs that have been selected, each only once. The last one is the selected tab. */
  history: number[]
}

/** A side menu, which slides in from the left over everything else in the root. */
export interface MenuItem extends ItemBase {
  kind: 'menu'
  /** The content of the menu. */
  left: ComponentItem
  /** What the menu lies over. */
  center: TabsItem | StackItem
  isOpen: boolean
}
