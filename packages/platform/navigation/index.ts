export { onHardwareBack } from '../backButton'
export { TOP_BAR_HEIGHT } from './constants'
export { useContentTop } from './ContentTop'
export { onShellEvent } from './events'
export { useBusyScreen } from './drawnInAdvance'
export { onAppLaunched } from './launch'
export { setDefaultOptions } from './options'
export { registerComponent, registerComponents } from './registry'
export { ScreenBoundary } from './ScreenBoundary'
export {
  dismissAllModals,
  dismissModal,
  dismissOverlay,
  isInRoot,
  mergeOptions,
  openModalIds,
  pop,
  popTo,
  popToRoot,
  propsOfModal,
  push,
  setRoot,
  setStackRoot,
  showModal,
  showOverlay,
  updateProps,
} from './shell'
export { startShell } from './start'
export {
  useAppeared,
  useClosed,
  useCloseScreen,
  useDismissed,
  useIsModal,
  useIsUsable,
  useIsVisible,
  useOpenModalIds,
} from './useShell'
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
