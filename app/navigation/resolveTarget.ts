import {
  type ComponentNode,
  type LayoutNode,
  type SideMenuNode,
  type StackNode,
} from '@zelto/platform/navigation'
import { parseTokenFromPath } from '@zelto/utils/urls'
import { type NavigationTarget } from './normalizeTarget'
import { type RootLayout, screen, type StackEntry } from './rootLayout'
import {
  CHAT_SCREEN_ID,
  COACHING_RESOURCES_SCREEN_ID,
  COACHING_SCREEN_ID,
  PROFILE_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'

/** The pages of the Coaching tab. */
export const CHAT_INDEX = 0
export const COACHING_RESOURCES_INDEX = 1

export interface ComponentEntry {
  id: string
  component: ComponentNode['component']
}
export interface MenuEntry {
  id?: undefined
  sideMenu: SideMenuNode['sideMenu']
}
export type MainEntry = ComponentEntry | StackEntry | MenuEntry

/** What is on show, or what a target leads to. */
export interface CurrentScreen {
  main?: MainEntry
  modal?: ComponentEntry
  overlay?: ComponentEntry
}

const withProps = ({ component }: ComponentNode, { passProps }: NavigationTarget): ComponentNode => ({
  component:
    component.passProps || passProps
      ? { ...component, passProps: { ...component.passProps, ...passProps } }
      : component,
})

export const getModalOrOverlay = (
  table: Record<string, ComponentNode>,
  target: NavigationTarget,
): ComponentEntry | undefined => {
  const node = Object.values(table).find(({ component }) => component.id === target.id)
  return node && { id: target.id, component: withProps(node, target).component }
}

/** The child of the stack that the target names, with its properties, above the stack's first child. */
const mergeStackChildProps = ({ stack }: StackNode, target: NavigationTarget): StackEntry | undefined => {
  const [first, ...others] = stack.children
  const found = [first, ...others].find(child => child?.component.id === target.id)
  if (!first || !found) return undefined
  const id = stack.id ?? ''
  const screenWithProps = withProps(found, target)
  return { id, stack: { id, children: found === first ? [screenWithProps] : [first, screenWithProps] } }
}

/** Finds the target in the root. */
export const getMain = (root: LayoutNode, target: NavigationTarget): MainEntry | undefined => {
  // The root has only this screen.
  if ('component' in root) return { id: root.component.id ?? '', component: root.component }
  if ('stack' in root) return mergeStackChildProps(root, target)
  if ('sideMenu' in root) {
    const { sideMenu } = root
    if (sideMenu.left.component.id === target.id)
      return { sideMenu: { ...sideMenu, options: { sideMenu: { left: { visible: true } } } } }
    return 'bottomTabs' in sideMenu.center ? getMain(sideMenu.center, target) : undefined
  }
  for (const tab of root.bottomTabs.children) {
    const found = 'stack' in tab && mergeStackChildProps(tab, target)
    if (found) return found
  }
  return undefined
}

const getScreen = (
  { root, modals, overlays, redirects }: RootLayout,
  target: NavigationTarget,
): CurrentScreen => {
  const redirected = redirects[target.id]
  if (redirected) return { main: redirected }
  return {
    main: getMain(root, target),
    modal: getModalOrOverlay(modals, target),
    overlay: getModalOrOverlay(overlays, target),
  }
}

/** Finds the screen for paths that lead to a part of it, such as a page of Coaching. */
const getScreenNotInLayout = (
  { root }: RootLayout,
  { id, passProps }: NavigationTarget,
): MainEntry | undefined => {
  const coachingAt = (initialIndex: number) =>
    getMain(root, { id: COACHING_SCREEN_ID, passProps: { ...passProps, initialIndex } })
  if (id === CHAT_SCREEN_ID) return coachingAt(CHAT_INDEX)
  if (id === COACHING_RESOURCES_SCREEN_ID) return coachingAt(COACHING_RESOURCES_INDEX)
  if (id.includes('verify_phone'))
    return getMain(root, { id: PROFILE_SCREEN_ID, passProps: { token: parseTokenFromPath(id) } })
  return undefined
}

/** Shows the page of the website, for paths that the app has no screen for. Only that page gets the query. */
const getFallbackWebview = ({ id, passProps }: NavigationTarget): ComponentEntry => ({
  id: ZELTO_WEBVIEW_SCREEN_ID,
  component: screen(ZELTO_WEBVIEW_SCREEN_ID, { ...passProps, url: id }).component,
})

/** Finds what a normalised target leads to. `original` is the target before that. */
export const resolveTarget = (
  layout: RootLayout | undefined,
  target: NavigationTarget,
  original: NavigationTarget,
): CurrentScreen => {
  if (layout) {
    const found = getScreen(layout, target)
    if (found.main || found.modal || found.overlay) return found
    const main = getScreenNotInLayout(layout, target)
    if (main) return { main }
  }
  return { modal: getFallbackWebview(original) }
}
