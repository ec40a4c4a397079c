import { isWebPage } from '@zelto/platform/links'
import {
  dismissModal,
  dismissOverlay,
  mergeOptions,
  openModalIds,
  showOverlay,
  updateProps,
} from '@zelto/platform/navigation'
import { appSwitchToLink } from './appSwitchToLink'
import { dismissAllTJModals } from './modals'
import { type ModalId, modalKindOf } from './modalTable'
import { type NavigationTarget, normalizeTarget, type ResourcesRedirect } from './normalizeTarget'
import { openModal, pushOnce } from './operations'
import {
  type CurrentScreen,
  getMain,
  getModalOrOverlay,
  type MainEntry,
  type MenuEntry,
  resolveTarget,
} from './resolveTarget'
import { type RootLayout, type StackEntry } from './rootLayout'
import {
  BEHAVIORAL_ROVIVI_SCREENER_ID,
  BOTTOM_TABS_LAYOUT,
  IN_APP_WEB_BROWSER_ID,
  TREATMENT_JOURNEY_MODAL_ID,
  ZELTO_WEBVIEW_SCREEN_ID,
} from './screenIds'

export { type NavigationTarget }

const isMenu = (entry: MainEntry | undefined): entry is MenuEntry => !!entry && 'sideMenu' in entry

const idsIn = (entry: MainEntry | undefined) =>
  entry && 'stack' in entry ? entry.stack.children.map(({ component }) => component.id).join() : ''

/** Shows any target by calls to the navigation shell. The screens tell it what is on show: see `screenTracking`. */
class Router {
  private layout?: RootLayout
  private currentScreen: Omit<CurrentScreen, 'modal'> & { modal?: { id: string } } = {}
  deprecateWordpress?: ResourcesRedirect

  updateLayout(layout: RootLayout) {
    this.layout = layout
  }

  /** While the data of a session is loading, there is nothing yet that a target could lead to. */
  get isLoading() {
    return !!this.layout && 'component' in this.layout.root
  }

  setLaunchDarklyFlags(redirect: ResourcesRedirect) {
    this.deprecateWordpress = redirect
  }

  updateCurrentTab(id: string) {
    this.currentScreen.main = this.layout && getMain(this.layout.root, { id })
  }

  /** Without an id there is no modal on show. */
  updateCurrentModal(id?: string) {
    // Not every modal is in the layout: some are only opened by the app itself.
    this.currentScreen.modal = id ? { id } : undefined
  }

  updateCurrentOverlay(id?: string) {
    this.currentScreen.overlay =
      id && this.layout ? getModalOrOverlay(this.layout.overlays, { id }) : undefined
  }

  /** Whether it leads to a screen of the root, which modals would cover. */
  isInRoot(target: NavigationTarget) {
    const normalized = normalizeTarget(target, this.deprecateWordpress)
    return !!resolveTarget(this.layout, normalized, target).main
  }

  /** A link `isFromOutside` if it doesn't stand on the screen: below guidance that is still on show, its screen waits. */
  navigateTo(target: NavigationTarget, isFromOutside = false) {
    const normalized = normalizeTarget(target, this.deprecateWordpress)
    const address = normalized.id === IN_APP_WEB_BROWSER_ID && String(normalized.passProps?.uri)
    // A mail address or a phone number is for other apps.
    if (address && !isWebPage(address)) {
      void appSwitchToLink(address)
      return
    }
    const { main, modal, overlay } = resolveTarget(this.layout, normalized, target)
    const current = this.currentScreen
    const stays = isFromOutside && modalKindOf(current.modal?.id ?? '').isGuidance
    if (current.modal && main && !stays) {
      void dismissModal(current.modal.id)
      // An article that was opened from the treatment journey lies above it.
      if (openModalIds().includes(TREATMENT_JOURNEY_MODAL_ID)) void dismissAllTJModals().catch(() => {})
    }
    if (isFromOutside && main)
      for (const id of openModalIds()) if (modalKindOf(id).isPage) void dismissModal(id)
    if (current.overlay) void dismissOverlay(current.overlay.id)

    // Nobody can leave it before its end, so a second one would have to be answered, too.
    if (modal?.id === BEHAVIORAL_ROVIVI_SCREENER_ID && openModalIds().includes(modal.id)) return
    if (modal) void openModal(modal.id as ModalId, modal.component.passProps)
    else if (overlay) void showOverlay({ component: overlay.component })
    else if (isMenu(main)) mergeOptions(main.sideMenu.id ?? '', main.sideMenu.options ?? {})
    else if (main && 'stack' in main) this.showInStack(main)
    else if (main?.component.passProps) updateProps(main.id, main.component.passProps)
  }

  private showInStack({ id, stack }: StackEntry) {
    const { main } = this.currentScreen
    if (isMenu(main)) mergeOptions(main.sideMenu.id ?? '', { sideMenu: { left: { visible: false } } })
    // Also if it seems to be on show: several tabs have the assistant.
    mergeOptions(BOTTOM_TABS_LAYOUT, { bottomTabs: { currentTabId: id } })
    const [first, second] = stack.children
    if (second) void pushOnce(id, second)
    else if (first?.component.passProps) updateProps(first.component.id ?? '', first.component.passProps)
  }

  /** Whether a web view should leave this link to the app. */
  shouldPerformAppNavigation(target: NavigationTarget) {
    const normalized = normalizeTarget(target, this.deprecateWordpress)
    const { main, modal, overlay } = resolveTarget(this.layout, normalized, target)
    const current = this.currentScreen
    // A page that the app has no screen for stays in the web view that it stands in, also if that is no modal.
    if (modal?.id === ZELTO_WEBVIEW_SCREEN_ID && !current.modal && idsIn(current.main).endsWith(modal.id))
      return false
    if (current.modal?.id !== modal?.id || current.overlay?.id !== overlay?.id) return true
    return main?.id === current.main?.id && idsIn(main) !== idsIn(current.main)
  }
}

export const NavigationRouter = new Router()

export const navigateTo = (target: NavigationTarget) => NavigationRouter.navigateTo(target)
