import { type ComponentNode, type LayoutNode, type StackNode } from '@zelto/platform/navigation'
import { parseTokenFromPath } from '@zelto/utils/urls'
import { type NavigationTarget } from './NavigationTarget'
import { type RootLayout, screen, type StackEntry } from './rootLayout'
import {
  CHAT_SCREEN_ID,
  COACHING_RESOURCES_SCREEN_ID,
  COACHING_SCREEN_ID,
  PROFILE_SCREEN_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'

/** The pages of the Coaching tab, which are no screens of their own. */
export const CHAT_INDEX = 0
export const COACHING_RESOURCES_INDEX = 1

/** The side menu, whose left panel is the screen that was looked for. */
export interface MenuEntry {
  menuId: string
}

/** The only screen of a root without stacks, such as the one that is shown while the app loads. Every target leads to it. */
export interface OnlyScreenEntry {
  onlyScreenId: string
}

/** Where a screen lies in the root. */
export type MainEntry = StackEntry | MenuEntry | OnlyScreenEntry

/** What a target leads to: one of the three. */
export interface ResolvedTarget {
  main?: MainEntry
  modal?: ComponentNode
  overlay?: ComponentNode
}

/** The screen with the properties of the target, which replace those that the layout gives it. */
const withProps = ({ component }: ComponentNode, { passProps }: NavigationTarget): ComponentNode => ({
  component: passProps ? { ...component, passProps: { ...component.passProps, ...passProps } } : component,
})

/** Finds a modal or an overlay in its table of the layout. */
const getModalOrOverlay = (table: Record<string, ComponentNode>, target: NavigationTarget) => {
  const node = table[target.id]
  return node && withProps(node, target)
}

/** Finds a screen in a stack of the layout, and gives it the properties of the target. */
const mergeStackChildProps = ({ stack }: StackNode, target: NavigationTarget): StackEntry | undefined => {
  const [firstScreen] = stack.children
  const found = stack.children.find(({ component }) => component.id === target.id)
  if (!firstScreen || !found) return undefined

  const stackId = stack.id ?? ''
  return found === firstScreen
    ? { stackId, firstScreen: withProps(found, target) }
    : { stackId, firstScreen, laterScreen: withProps(found, target) }
}

/** Finds a screen in the root. If several tabs have it, the first of them counts. */
export const getMain = (root: LayoutNode, target: NavigationTarget): MainEntry | undefined => {
  if ('component' in root) return { onlyScreenId: root.component.id ?? '' }
  if ('stack' in root) return mergeStackChildProps(root, target)
  if ('sideMenu' in root) {
    const { id = '', left, center } = root.sideMenu
    if (left.component.id === target.id) return { menuId: id }
    // Without tabs, the root only sends applicants on to the website. No link leads to its screen.
    return 'bottomTabs' in center ? getMain(center, target) : undefined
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
): ResolvedTarget => {
  const redirected = redirects[target.id]
  if (redirected) return { main: redirected }
  return {
    main: getMain(root, target),
    modal: getModalOrOverlay(modals, target),
    overlay: getModalOrOverlay(overlays, target),
  }
}

/** Finds the screen for paths that lead to a part of it, such as a page of Coaching. */
const getScreenNotInLayout = (root: LayoutNode, { id, passProps }: NavigationTarget) => {
  const coachingPage = (initialIndex: number) =>
    getMain(root, { id: COACHING_SCREEN_ID, passProps: { ...passProps, initialIndex } })

  if (id === CHAT_SCREEN_ID) return coachingPage(CHAT_INDEX)
  if (id === COACHING_RESOURCES_SCREEN_ID) return coachingPage(COACHING_RESOURCES_INDEX)
  if (id.includes('verify_phone'))
    return getMain(root, { id: PROFILE_SCREEN_ID, passProps: { token: parseTokenFromPath(id) } })
  return undefined
}

/** A web view as a modal, which shows the target as a page of the programme's website. */
const getFallbackWebview = ({ id, passProps }: NavigationTarget) =>
  screen(ZELTO_WEBVIEW_SCREEN_ID, { ...passProps, url: id })

/**
 * Finds what a target leads to in the layout. A target that the layout lacks opens as a page of the website, and needs the
 * address that the caller gave, with its query. So `original` is the target before `normalizeTarget` has changed it.
 */
export const resolveTarget = (
  layout: RootLayout | undefined,
  target: NavigationTarget,
  original: NavigationTarget,
): ResolvedTarget => {
  if (layout) {
    const found = getScreen(layout, target)
    if (found.main || found.modal || found.overlay) return found
    const main = getScreenNotInLayout(layout.root, target)
    if (main) return { main }
  }
  return { modal: getFallbackWebview(original) }
}
