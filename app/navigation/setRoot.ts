import { type ComponentNode, type LayoutNode, setRoot } from '@zelto/platform/navigation'
import { type RootLayout, selectInitial } from './rootLayout'
import { NavigationRouter } from './router'

const withProps = ({ component }: ComponentNode, passProps?: Record<string, unknown>): ComponentNode => ({
  component: { ...component, passProps },
})

const rootWithProps = (root: LayoutNode, passProps?: Record<string, unknown>): LayoutNode => {
  if ('component' in root) return withProps(root, passProps)
  if (!('stack' in root)) return root
  const { stack } = root
  return { stack: { ...stack, children: stack.children.map(child => withProps(child, passProps)) } }
}

/** Replaces everything on show. The properties go to the first screen, unless the layout has tabs or a side menu. */
export const setRootWithPropsAndUpdateNavigationService = (
  layout: RootLayout,
  passProps?: Record<string, unknown>,
) => {
  NavigationRouter.updateLayout(layout)
  return setRoot({ root: rootWithProps(selectInitial(layout).root, passProps) })
}
