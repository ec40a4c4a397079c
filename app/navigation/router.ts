import { isWebPage } from '@zelto/platform/links'
import {
  type ComponentNode,
  dismissOverlay,
  mergeOptions,
  openModalIds,
  showOverlay,
  updateProps,
} from '@zelto/platform/navigation'
import { appSwitchToLink } from './appSwitchToLink'
import { dismissModalsBeforeNavigation } from './dismissModalsBeforeNavigation'
import { getMain } from './findInRoot'
import { type ModalId } from './modalTable'
import { type NavigationTarget } from './NavigationTarget'
import { normalizeTarget } from './normalizeTarget'
import { opensInApp, type VisibleScreens } from './opensInApp'
import { openModal, pushOnce } from './operations'
import { resolveTarget } from './resolveTarget'
import { type RootLayout, type StackEntry } from './rootLayout'
import { BEHAVIORAL_ROVIVI_SCREENER_ID, BOTTOM_TABS_LAYOUT, IN_APP_WEB_BROWSER_ID } from './screenIds'
import { type ResourcesRedirect } from './targetOfOldArticle'

export { type NavigationTarget }

const setMenuVisible = (menuId: string, visible: boolean) =>
  mergeOptions(menuId, { sideMenu: { left: { visible } } })

const showModal = ({ component: { id, passProps } }: ComponentNode) => {
  // People can't close this questionnaire before its end, so they would have to answer a second one, too.
  if (id === BEHAVIORAL_ROVIVI_SCREENER_ID && openModalIds().includes(id)) return
  void openModal(id as ModalId, passProps)
}

/**
 * Opens any screen, link or path of the website, wherever the current layout has it. The visible screens report themselves by
 * the `update…` functions, which the hooks in `screenTracking` call.
 */
class Router {
  private layout?: RootLayout
  private visible: VisibleScreens = {}

  /** Where links to old articles lead. The name is that of the feature flag with this setting. */
  deprecateWordpress?: ResourcesRedirect

  /** To be called once the feature flags of the person who has logged in are known. */
  setLaunchDarklyFlags(deprecateWordpress: ResourcesRedirect) {
    this.deprecateWordpress = deprecateWordpress
  }

  /** Call this together with `setRoot`: the router only finds what is in this layout. */
  updateLayout(layout: RootLayout) {
    this.layout = layout
  }

  /** Whether the app loads the data of a session. Until it has them, no target can be opened. */
  get isLoading() {
    return !!this.layout && 'component' in this.layout.root
  }

  updateCurrentTab(screenId: string) {
    this.visible.main = this.layout && getMain(this.layout.root, { id: screenId })
  }

  /** Call this without an id when the last modal has closed. */
  updateCurrentModal(id?: string) {
    this.visible.modalId = id
  }

  /** Call this without an id when the last overlay has closed. */
  updateCurrentOverlay(id?: string) {
    // Videos and banners aren't in the layout. They stay open when the router opens another screen.
    this.visible.overlayId = id && this.layout?.overlays[id] ? id : undefined
  }

  private normalize(target: NavigationTarget) {
    return normalizeTarget(target, this.deprecateWordpress)
  }

  private resolve(target: NavigationTarget, normalized = this.normalize(target)) {
    return resolveTarget(this.layout, normalized, target)
  }

  /** Whether a target is a screen of the root, which open modals would cover. */
  isInRoot(target: NavigationTarget) {
    const { kind } = this.resolve(target)
    return kind !== 'modal' && kind !== 'overlay'
  }

  /**
   * Opens a target. An open overlay closes first and, if the target is a screen of the root, the topmost modal.
   * `isFromOutside` is for links that the person hasn't pressed in the topmost window, such as those of notifications.
   */
  navigateTo(target: NavigationTarget, { isFromOutside = false } = {}) {
    const normalized = this.normalize(target)
    const address = normalized.id === IN_APP_WEB_BROWSER_ID && String(normalized.passProps?.uri)
    if (address && !isWebPage(address)) {
      // Mail addresses and phone numbers are for other apps.
      void appSwitchToLink(address)
      return
    }

    const resolved = this.resolve(target, normalized)
    const isWindow = resolved.kind === 'modal' || resolved.kind === 'overlay'
    if (!isWindow) dismissModalsBeforeNavigation({ topmostId: this.visible.modalId, isFromOutside })
    if (this.visible.overlayId) void dismissOverlay(this.visible.overlayId)

    switch (resolved.kind) {
      case 'modal':
        return showModal(resolved.screen)
      case 'overlay':
        return void showOverlay(resolved.screen)
      case 'sideMenu':
        return setMenuVisible(resolved.menuId, true)
      case 'stack':
        return this.showInStack(resolved)
      case 'onlyScreen':
        // The screen is the whole root, so it is visible already.
        return undefined
    }
  }

  private showInStack({ stackId, screen, isFirst }: StackEntry) {
    if (this.visible.main?.kind === 'sideMenu') setMenuVisible(this.visible.main.menuId, false)
    // Even if this tab seems to be selected: the assistant is in several tabs, and `getMain` always finds it in the first.
    mergeOptions(BOTTOM_TABS_LAYOUT, { bottomTabs: { currentTabId: stackId } })

    const { id = '', passProps } = screen.component
    // The first screen of a tab may stay covered: a link closes nothing that the person has opened there.
    if (!isFirst) void pushOnce(stackId, screen)
    else if (passProps) updateProps(id, passProps)
  }

  /** Web views ask this before they load a link. If the result is true, they pass the link to `navigateTo` instead. */
  shouldPerformAppNavigation(target: NavigationTarget) {
    return opensInApp(this.resolve(target), this.visible)
  }
}

export const NavigationRouter = new Router()

export const navigateTo = (target: NavigationTarget) => NavigationRouter.navigateTo(target)
