export { onHardwareBack } from '../backButton'
export { MENU_EDGE_WIDTH, TOP_BAR_HEIGHT } from './constants'
export { useContentTop } from './page/ContentTop'
export { onShellEvent } from './events'
export { onAppLaunched } from './launch'
export { setDefaultOptions } from './options'
export { useBusyScreen } from './prerender'
export { registerComponents, registerLazyComponent } from './registry'
export { ScreenBoundary } from './ScreenBoundary'
export { useClosed, useCloseScreen, useDismissed, useIsModal } from './screenClosing'
export { useAppeared, useIsUsable, useIsVisible } from './screenVisibility'
export {
  dismissAllModals,
  dismissModal,
  dismissOverlay,
  mergeOptions,
  pop,
  popTo,
  popToRoot,
  push,
  setRoot,
  setStackRoot,
  showModal,
  showOverlay,
  updateProps,
  withdrawModal,
} from './shell'
export { isInRoot, openModalIds, propsOfModal, topModalKey, useOpenModalIds } from './shownScreens'
export { startShell } from './start'
export { useDarkStatusBar } from './useDarkStatusBar'
export type {
  BarButton,
  BarComponent,
  BottomTabsNode,
  ComponentNode,
  LayoutNode,
  Options,
  Screen,
  ScreenProps,
  ShellEvents,
  SideMenuNode,
  StackNode,
} from './types'
