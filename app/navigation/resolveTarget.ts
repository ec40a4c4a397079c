import { type ComponentNode, type LayoutNode } from '@zelto/platform/navigation'
import { parseTokenFromPath } from '@zelto/utils/urls'
import { getMain, type MainEntry, withProps } from './findInRoot'
import { type NavigationTarget } from './NavigationTarget'
import { type RootLayout, screen } from './rootLayout'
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

/** What a target leads to. */
export type ResolvedTarget = MainEntry | { kind: 'modal' | 'overlay'; screen: ComponentNode }

const getModalOrOverlay = (table: RootLayout['modals'], target: NavigationTarget) => {
  const found = table[target.id]
  return found && withProps(found, target)
}

/** Finds the screen, modal or overlay whose id is that of the target. */
const getScreen = (
  { root, modals, overlays, redirects }: RootLayout,
  target: NavigationTarget,
): ResolvedTarget | undefined => {
  // For a screen that the person can't open, such as Community without the care plan for it.
  const redirected = redirects[target.id]
  if (redirected) return redirected
  const modal = getModalOrOverlay(modals, target)
  if (modal) return { kind: 'modal', screen: modal }
  const overlay = getModalOrOverlay(overlays, target)
  if (overlay) return { kind: 'overlay', screen: overlay }
  return getMain(root, target)
}

/** Finds the screen for ids and paths that lead to a part of it, such as a page of Coaching. */
const getScreenNotInLayout = (root: LayoutNode, { id, passProps }: NavigationTarget) => {
  const coachingPage = (initialIndex: number) =>
    getMain(root, { id: COACHING_SCREEN_ID, passProps: { ...passProps, initialIndex } })

  if (id === CHAT_SCREEN_ID) return coachingPage(CHAT_INDEX)
  if (id === COACHING_RESOURCES_SCREEN_ID) return coachingPage(COACHING_RESOURCES_INDEX)
  // A path of the website, which ends with a token: "/verify_phone/abc".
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
