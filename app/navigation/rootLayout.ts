import {
  type BottomTabsNode,
  type ComponentNode,
  type LayoutNode,
  type StackNode,
} from '@zelto/platform/navigation'
import { componentNames, type ScreenId } from './screenIds'

/** A screen that lies on a stack of the root. */
export interface StackEntry {
  kind: 'stack'
  /** For a tab, this is also the id of the tab. */
  stackId: string
  screen: ComponentNode
  /**
   * Whether the screen is at the bottom of the stack, where it is always mounted. All others have to be pushed onto the stack.
   */
  isFirst: boolean
}

/**
 * Everything that the app can show in one phase, such as before the login. The router looks up its targets here. The
 * navigation shell, which draws the screens, starts with a part of it: see `selectInitial`.
 */
export interface RootLayout {
  /** Each stack lists all screens that may ever lie on it. */
  root: LayoutNode
  /** By their ids. */
  modals: Record<string, ComponentNode>
  /** By their ids. */
  overlays: Record<string, ComponentNode>
  /** For screens that nobody can open in this phase, by their ids: the screen that links to them open instead. */
  redirects: Record<string, StackEntry>
}

/** Describes a screen for a layout or for the navigation shell. */
export const screen = (id: ScreenId, passProps?: Record<string, unknown>): ComponentNode => ({
  component: { id, name: componentNames[id], ...(passProps && { passProps }) },
})

export const screensById = (ids: ScreenId[]) => Object.fromEntries(ids.map(id => [id, screen(id)]))

/** A layout with this root, and without modals, overlays and redirects unless they are given. */
export const layoutOf = (root: LayoutNode, more: Partial<RootLayout> = {}): RootLayout => ({
  root,
  modals: {},
  overlays: {},
  redirects: {},
  ...more,
})

const keepFirstScreen = ({ stack }: StackNode): StackNode => ({
  stack: { ...stack, children: stack.children.slice(0, 1) },
})

const keepFirstScreenOfTabs = ({ bottomTabs }: BottomTabsNode): BottomTabsNode => ({
  bottomTabs: {
    ...bottomTabs,
    children: bottomTabs.children.map(tab => ('stack' in tab ? keepFirstScreen(tab) : tab)),
  },
})

/**
 * Returns the root with which the navigation shell starts. A layout lists all screens that may ever lie on a stack, but at first
 * only the bottom one does.
 */
export const selectInitial = ({ root }: RootLayout): { root: LayoutNode } => {
  if ('component' in root) return { root }
  if ('stack' in root) return { root: keepFirstScreen(root) }
  if ('bottomTabs' in root) return { root: keepFirstScreenOfTabs(root) }

  const { center } = root.sideMenu
  const initialCenter = 'stack' in center ? keepFirstScreen(center) : keepFirstScreenOfTabs(center)
  return { root: { sideMenu: { ...root.sideMenu, center: initialCenter } } }
}
