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
import { dismissCoveringModals } from './dismissCoveringModals'
import { type ModalId } from './modalTable'
import { type NavigationTarget } from './NavigationTarget'
import { normalizeTarget } from './normalizeTarget'
import { openModal, pushOnce } from './operations'
import { getMain, type MainEntry, resolveTarget } from './resolveTarget'
import { type RootLayout, type StackEntry } from './rootLayout'
import {
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  BOTTOM_TABS_LAYOUT,
  IN_APP_WEB_BROWSER_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'
import { type ResourcesRedirect } from './targetOfLink'

export { type NavigationTarget }

const setMenuVisible = (menuId: string, visible: boolean) =>
  mergeOptions(menuId, { sideMenu: { left: { visible } } })

const showModal = ({ component: { id, passProps } }: ComponentNode) => {
  // People can't close this questionnaire before its end, so they would have to answer a second one, too.
  if (id === BEHAVIORAL_ROVIVI_SCREENER_ID && openModalIds().includes(id)) return
  void openModal(id as ModalId, passProps)
}

/** Undefined for the side menu, and for a root without stacks. */
const stackEntry = (entry: MainEntry | undefined) => (entry && 'stackId' in entry ? entry : undefined)

const screenIdOf = (entry: StackEntry | undefined) => (entry?.laterScreen ?? entry?.firstScreen)?.component.id

/**
 * Opens any screen, link or path of the website, wherever the current layout has it. The visible screens report themselves by
 * the `update…` functions, which the hooks in `screenTracking` call.
 */
class Router {
  private layout?: RootLayout
  private visibleMain?: MainEntry
  private visibleModalId?: string
  private visibleOverlayId?: string

  /** Where links to old articles lead. The name is that of the feature flag which decides this. */
  deprecateWordpress?: ResourcesRedirect

  /** Called when the feature flags of the person who has logged in are known. */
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
    this.visibleMain = this.layout && getMain(this.layout.root, { id: screenId })
  }

  /** Call this without an id when the last modal has closed. */
  updateCurrentModal(id?: string) {
    this.visibleModalId = id
  }

  /** Call this without an id when the overlay has closed. */
  updateCurrentOverlay(id?: string) {
    // Videos and banners aren't in the layout. They stay open when the router opens another screen.
    this.visibleOverlayId = id && this.layout?.overlays[id] ? id : undefined
  }

  private normalize(target: NavigationTarget) {
    return normalizeTarget(target, this.deprecateWordpress)
  }

  private resolve(target: NavigationTarget, normalized = this.normalize(target)) {
    return resolveTarget(this.layout, normalized, target)
  }

  /** Whether a target is a screen of the root, which open modals would cover. */
  isInRoot(target: NavigationTarget) {
    return !!this.resolve(target).main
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

    const { main, modal, overlay } = this.resolve(target, normalized)
    if (main) dismissCoveringModals({ topmostId: this.visibleModalId, isFromOutside })
    if (this.visibleOverlayId) void dismissOverlay(this.visibleOverlayId)

    if (modal) showModal(modal)
    else if (overlay) void showOverlay(overlay)
    else if (main && 'menuId' in main) setMenuVisible(main.menuId, true)
    else if (main && 'stackId' in main) this.showInStack(main)
    // The only screen of a root is visible already.
  }

  private showInStack({ stackId, firstScreen, laterScreen }: StackEntry) {
    if (this.visibleMain && 'menuId' in this.visibleMain) setMenuVisible(this.visibleMain.menuId, false)
    // Even if this tab seems to be selected: the assistant is in several tabs, and `getMain` always finds it in the first.
    mergeOptions(BOTTOM_TABS_LAYOUT, { bottomTabs: { currentTabId: stackId } })

    const { id = '', passProps } = firstScreen.component
    if (laterScreen) void pushOnce(stackId, laterScreen)
    else if (passProps) updateProps(id, passProps)
  }

  /**
   * Asked by web views before they load a link: whether they should pass it to `navigateTo` instead. That is so for modals
   * and overlays that aren't open yet, and for other screens of the current tab. The web view itself loads links to the
   * visible screen and to other tabs, as pages of the website.
   */
  shouldPerformAppNavigation(target: NavigationTarget) {
    const { main, modal, overlay } = this.resolve(target)
    const modalId = modal?.component.id
    const current = stackEntry(this.visibleMain)
    const next = stackEntry(main)

    // The app has no screen for this page, and the web view that asks already shows such pages, as a screen of a tab.
    if (modalId === ZELTO_WEBVIEW_SCREEN_ID && !this.visibleModalId && screenIdOf(current) === modalId)
      return false

    if (modalId !== this.visibleModalId || overlay?.component.id !== this.visibleOverlayId) return true
    return !!next && next.stackId === current?.stackId && screenIdOf(next) !== screenIdOf(current)
  }
}

export const NavigationRouter = new Router()

export const navigateTo = (target: NavigationTarget) => NavigationRouter.navigateTo(target)
