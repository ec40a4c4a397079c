import {
  type BottomTabsNode,
  type ComponentNode,
  type LayoutNode,
  type StackNode,
} from '@zelto/platform/navigation'
import { componentNames, type ScreenId } from './screenIds'

/** Where a screen lies on a stack of the root. */
export interface StackEntry {
  /** For a tab, this is also the id of the tab. */
  stackId: string
  /** The screen at the bottom of the stack, which is always there. */
  firstScreen: ComponentNode
  /** The screen itself, unless it is the first one. It has to be pushed onto the stack. */
  laterScreen?: ComponentNode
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
  /** Where a target leads instead, by the ids of screens that nobody can open in this phase. */
  redirects: Record<string, StackEntry>
}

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

const cutStack = ({ stack }: StackNode): StackNode => ({
  stack: { ...stack, children: stack.children.slice(0, 1) },
})

const cutStacksOfTabs = ({ bottomTabs }: BottomTabsNode): BottomTabsNode => ({
  bottomTabs: {
    ...bottomTabs,
    children: bottomTabs.children.map(tab => ('stack' in tab ? cutStack(tab) : tab)),
  },
})

const cutStacks = (root: LayoutNode): LayoutNode => {
  if ('stack' in root) return cutStack(root)
  if ('bottomTabs' in root) return cutStacksOfTabs(root)
  if ('component' in root) return root
  const { center } = root.sideMenu
  return {
    sideMenu: { ...root.sideMenu, center: 'stack' in center ? cutStack(center) : cutStacksOfTabs(center) },
  }
}

/** The root with which the navigation shell starts: only the first screen lies on each stack. */
export const selectInitial = ({ root }: RootLayout) => ({ root: cutStacks(root) })
