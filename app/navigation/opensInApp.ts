import { type MainEntry } from './findInRoot'
import { type ResolvedTarget } from './resolveTarget'

/** The screens that are visible now, as far as the router knows them. */
export interface VisibleScreens {
  /** The visible screen of the root, or the open side menu. A modal or an overlay may cover it. */
  main?: MainEntry
  /** The id of the topmost modal. */
  modalId?: string
  overlayId?: string
}

/**
 * Whether a link that was pressed in a web view opens a screen of the app. Otherwise the web view loads the link itself, as a page
 * of the website.
 */
export const opensInApp = (target: ResolvedTarget, { main, modalId, overlayId }: VisibleScreens) => {
  const isPressedInWindow = !!modalId || !!overlayId
  const mainScreen = main?.kind === 'stack' ? main : undefined
  const webViewId = modalId ?? mainScreen?.screen.component.id

  switch (target.kind) {
    case 'overlay':
      return true
    case 'modal':
      // Pages without a screen in the app lead to a web view, which may be this one.
      return target.screen.component.id !== webViewId
    case 'stack': {
      if (isPressedInWindow) return true
      // A link in a tab doesn't switch to another one. The web view loads the page instead.
      const isInSameTab = target.stackId === mainScreen?.stackId
      return isInSameTab && target.screen.component.id !== webViewId
    }
    case 'sideMenu':
    case 'onlyScreen':
      return isPressedInWindow
  }
}
