import { type ComponentNode, type LayoutNode, type StackNode } from '@zelto/platform/navigation'
import { type NavigationTarget } from './NavigationTarget'
import { type StackEntry } from './rootLayout'

/** A screen of the root. */
export type MainEntry =
  | StackEntry
  /** The screen in the side menu. */
  | { kind: 'sideMenu'; menuId: string }
  /** A screen that is the whole root, such as the one that is shown while the app loads. Every target leads to it. */
  | { kind: 'onlyScreen' }

/** The screen with the properties of the target, which replace those that the layout gives it. */
export const withProps = ({ component }: ComponentNode, { passProps }: NavigationTarget): ComponentNode => ({
  component: passProps ? { ...component, passProps: { ...component.passProps, ...passProps } } : component,
})

/** Finds a screen on a stack of the layout, and merges the properties of the target into it. */
const mergeStackChildProps = ({ stack }: StackNode, target: NavigationTarget): StackEntry | undefined => {
  const index = stack.children.findIndex(({ component }) => component.id === target.id)
  const found = stack.children[index]
  return (
    found && {
      kind: 'stack',
      stackId: stack.id ?? '',
      screen: withProps(found, target),
      isFirst: index === 0,
    }
  )
}

/** Finds a screen in the root. If several tabs have it, the first of them counts. */
export const getMain = (root: LayoutNode, target: NavigationTarget): MainEntry | undefined => {
  if ('component' in root) return { kind: 'onlyScreen' }
  if ('stack' in root) return mergeStackChildProps(root, target)
  if ('sideMenu' in root) {
    const { id = '', left, center } = root.sideMenu
    if (left.component.id === target.id) return { kind: 'sideMenu', menuId: id }
    // Without tabs, the root only sends applicants on to the website. No link leads to its screen.
    return 'bottomTabs' in center ? getMain(center, target) : undefined
  }
  for (const tab of root.bottomTabs.children) {
    const found = 'stack' in tab && mergeStackChildProps(tab, target)
    if (found) return found
  }
  return undefined
}
