import {
  type BottomTabsNode,
  type ComponentNode,
  type LayoutNode,
  type SideMenuNode,
  type StackNode,
} from '@zelto/platform/navigation'
import { componentNames, type ScreenId } from './screenIds'

/** A stack in which the router has found a screen: the stack's first screen and, if it is another one, that screen. */
export interface StackEntry {
  id: string
  stack: { id: string; children: ComponentNode[] }
}

/**
 * Everything that the app can show in one phase, such as before the login. The navigation shell gets only the first
 * screen of each stack (`selectInitial`), the router gets all of it.
 */
export interface RootLayout {
  root: LayoutNode
  /** By their ids, in the order in which they are searched. */
  modals: Record<string, ComponentNode>
  overlays: Record<string, ComponentNode>
  /** Where to go instead, for ids of screens that this layout lacks. */
  redirects: Record<string, StackEntry>
}

export const screen = (id: ScreenId, passProps?: Record<string, unknown>): ComponentNode => ({
  component: { id, name: componentNames[id], ...(passProps && { passProps }) },
})

export const screensById = (ids: ScreenId[]) => Object.fromEntries(ids.map(id => [id, screen(id)]))

export const layoutOf = (root: LayoutNode, more: Partial<RootLayout> = {}): RootLayout => ({
  root,
  modals: {},
  overlays: {},
  redirects: {},
  ...more,
})

const withFirstScreen = ({ stack }: StackNode): StackNode => ({
  stack: { ...stack, children: stack.children.slice(0, 1) },
})

const withFirstScreenOfTabs = ({ bottomTabs }: BottomTabsNode): BottomTabsNode => ({
  bottomTabs: {
    ...bottomTabs,
    children: bottomTabs.children.map(tab => ('stack' in tab ? withFirstScreen(tab) : tab)),
  },
})

const initialRoot = (node: LayoutNode): LayoutNode => {
  if ('stack' in node) return withFirstScreen(node)
  if ('bottomTabs' in node) return withFirstScreenOfTabs(node)
  if (!('sideMenu' in node)) return node
  const { center } = node.sideMenu
  return 'bottomTabs' in center
    ? ({ sideMenu: { ...node.sideMenu, center: withFirstScreenOfTabs(center) } } satisfies SideMenuNode)
    : node
}

/** The part of a layout that the navigation shell gets: only the first screen of each stack. */
export const selectInitial = ({ root }: RootLayout) => ({ root: initialRoot(root) })
