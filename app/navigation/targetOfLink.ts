import { type NavigationTarget } from './NavigationTarget'
import { DISCOVER_SCREEN_ID } from './screenIds'
import { type ResourcesRedirect, targetOfOldArticle } from './targetOfOldArticle'

/** The parts of a link to the programme's website or to the app. */
export interface WebsiteLink {
  /** Spelled as in the ids of the app's screens. */
  path: string
  /** The texts between the slashes of the path. */
  segments: string[]
  /** The text after "#", or "". */
  fragment: string
  /** The caller's properties for the screen, together with those from the link's query. */
  passProps?: Record<string, unknown>
}

/** "/community#post/123" opens the post 123. */
const toCommunity = ({ path, fragment, passProps }: WebsiteLink): NavigationTarget => {
  const [name, value] = fragment.split('/').filter(Boolean)
  if (!value || (name !== 'post' && name !== 'topics')) return { id: path, passProps }
  // The Community screen reacts only to changed properties. `randomizer` lets the same link open the post a second time.
  return { id: path, passProps: { ...passProps, [name]: value, randomizer: String(Date.now()) } }
}

/** "/profile#notifications" opens a part of the profile. */
const toProfile = ({ path, fragment, passProps }: WebsiteLink): NavigationTarget => ({
  id: path,
  passProps: { ...passProps, defaultMenuItem: fragment },
})

/** Links to something in Discover that has no screen of its own, such as "/discover/food/eggs", just open Discover. */
const toDiscover = ({ segments, passProps }: WebsiteLink): NavigationTarget => ({
  id: DISCOVER_SCREEN_ID,
  passProps: segments.length < 3 ? passProps : undefined,
})

/**
 * Rules for links that set properties of their screen, or lead to another one. The first rule whose word is anywhere in the path
 * applies, even if it is only a part of a screen's id, such as "/enrollment/rovivi-profile". `normalizeTarget.test.ts` fails if a
 * rule leads the id of a screen to another screen.
 */
const PATH_RULES = [
  { word: 'community', toTarget: toCommunity },
  { word: 'resources', toTarget: targetOfOldArticle },
  { word: 'profile', toTarget: toProfile },
  { word: 'discover', toTarget: toDiscover },
]

/** Finds the screen for a link, with its properties. For most links, the path is the id of the screen. */
export const targetOfLink = (link: WebsiteLink, redirect: ResourcesRedirect): NavigationTarget => {
  const rule = PATH_RULES.find(({ word }) => link.path.includes(word))
  return rule ? rule.toTarget(link, redirect) : { id: link.path, passProps: link.passProps }
}
