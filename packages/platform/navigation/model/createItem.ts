/*
 * Turns a tree of layout nodes into a tree of items, from the outside in: `createItem` picks the
 * kind by the property that the node has, and the functions for containers create their children
 * in turn. The functions share one counter, so creating the same node twice gives items with
 * different keys. No shell state is read or changed here.
 */
import type { BottomTabsNode, ComponentNode, LayoutNode, SideMenuNode, StackNode } from '../types'
import type { ComponentItem, Item, MenuItem, StackItem, TabsItem } from './items'
import { findTabToSelect } from './tabs'

// Creates items from layout nodes, in which the app says what to show.

let createdItems = 0

/** A new key, which is also the id unless the app has chosen one. */
const newKeyAndId = (kind: string, id: string | undefined) => {
  // The counter runs across all kinds. If the first two items are a stack without an id and a
  // component `map`, their keys are `stack-1` and `map-2`.
  const key = `${kind}-${++createdItems}`
  return { key, id: id ?? key }
}

export const createComponent = ({ component }: ComponentNode): ComponentItem => {
  const { id, name, passProps = {}, options = {} } = component
  return { kind: 'component', ...newKeyAndId(name, id), name, passProps, options }
}

export const createStack = ({ stack: { id, children, options = {} } }: StackNode): StackItem => ({
  kind: 'stack',
  ...newKeyAndId('stack', id),
  children: children.map(createComponent),
  options,
})

export const createStackOrComponent = (node: StackNode | ComponentNode) =>
  'stack' in node ? createStack(node) : createComponent(node)

const createTabs = ({ bottomTabs }: BottomTabsNode): TabsItem => {
  const { id, options = {} } = bottomTabs
  const children = bottomTabs.children.map(createStackOrComponent)
  // A negative index becomes 0, so the history starts with one entry, which `selectedTabOf` relies
  // on.
  const selectedIndex = Math.max(0, findTabToSelect(children, options))
  return { kind: 'tabs', ...newKeyAndId('tabs', id), children, history: [selectedIndex], options }
}

const createMenu = ({ sideMenu: { id, left, center, options = {} } }: SideMenuNode): MenuItem => ({
  kind: 'menu',
  ...newKeyAndId('menu', id),
  left: createComponent(left),
  center: 'stack' in center ? createStack(center) : createTabs(center),
  isOpen: options.sideMenu?.left?.visible ?? false,
  options,
})

export const createItem = (node: LayoutNode): Item => {
  if ('sideMenu' in node) return createMenu(node)
  if ('bottomTabs' in node) return createTabs(node)
  return createStackOrComponent(node)
}
