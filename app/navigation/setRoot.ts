import { type ComponentNode, type LayoutNode, setRoot } from '@zelto/platform/navigation'
import { type RootLayout, selectInitial } from './rootLayout'
import { NavigationRouter } from './router'

type Props = Record<string, unknown>

const withProps = ({ component }: ComponentNode, passProps?: Props): ComponentNode => ({
  component: { ...component, passProps },
})

const rootWithProps = (root: LayoutNode, passProps?: Props): LayoutNode => {
  if ('component' in root) return withProps(root, passProps)
  if ('stack' in root) {
    const children = root.stack.children.map(child => withProps(child, passProps))
    return { stack: { ...root.stack, children } }
  }
  return root
}

/**
 * Replaces all screens of the app, and lets the router find those of the new layout. The properties go to the first screen. A
 * layout with tabs or a side menu ignores them.
 */
export const setRootWithPropsAndUpdateNavigationService = (layout: RootLayout, passProps?: Props) => {
  NavigationRouter.updateLayout(layout)
  return setRoot({ root: rootWithProps(selectInitial(layout).root, passProps) })
}
