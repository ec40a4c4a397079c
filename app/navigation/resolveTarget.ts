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

/** A screen of the root. */
export type MainEntry =
  | StackEntry
  /** The screen in the side menu. */
  | { kind: 'sideMenu'; menuId: string }
  /** A screen that is the whole root, such as the one that is shown while the app loads. Every target leads to it. */
  | { kind: 'onlyScreen' }

/** What a target leads to. */
export type ResolvedTarget = MainEntry | { kind: 'modal' | 'overlay'; screen: ComponentNode }

/** The screen with the properties of the target, which replace those that the layout gives it. */
const withProps = ({ component }: ComponentNode, { passProps }: NavigationTarget): ComponentNode => ({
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

/** Finds the screen, modal or overlay whose id is that of the target. */
const getScreen = (
  { root, modals, overlays, redirects }: RootLayout,
  target: NavigationTarget,
): ResolvedTarget | undefined => {
  const redirected = redirects[target.id]
  if (redirected) return redirected
  const modal = modals[target.id]
  if (modal) return { kind: 'modal', screen: withProps(modal, target) }
  const overlay = overlays[target.id]
  if (overlay) return { kind: 'overlay', screen: withProps(overlay, target) }
  return getMain(root, target)
}

/** Finds the screen for paths that lead to a part of it, such as a page of Coaching. */
const getScreenNotInLayout = (root: LayoutNode, { id, passProps }: NavigationTarget) => {
  const coachingPage = (initialIndex: number) =>
    getMain(root, { id: COACHING_SCREEN_ID, passProps: { ...passProps, initialIndex } })

  if (id === CHAT_SCREEN_ID) return coachingPage(CHAT_INDEX)
  if (id === COACHING_RESOURCES_SCREEN_ID) return coachingPage(COACHING_RESOURCES_INDEX)
  // Such a path ends with a token: "/verify_phone/abc".
  if (id.includes('verify_phone'))
    return getMain(root, { id: PROFILE_SCREEN_ID, passProps: { token: parseTokenFromPath(id) } })
  return undefined
}

/** A web view as a modal, which shows the target as a page of the programme's website. */
const getFallbackWebview = ({ id, passProps }: NavigationTarget): ResolvedTarget => ({
  kind: 'modal',
  screen: screen(ZELTO_WEBVIEW_SCREEN_ID, { ...passProps, url: id }),
})

/**
 * Finds what a target leads to in the layout. A target that the layout lacks opens as a page of the website, and needs the
 * address that the caller gave, with its query. So `original` is the target before `normalizeTarget` has changed it.
 */
export const resolveTarget = (
  layout: RootLayout | undefined,
  target: NavigationTarget,
  original: NavigationTarget,
): ResolvedTarget => {
  const found = layout && (getScreen(layout, target) ?? getScreenNotInLayout(layout.root, target))
  return found ?? getFallbackWebview(original)
}
