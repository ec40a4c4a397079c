import type { ComponentType } from 'react'
import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native'

export type Props = Record<string, unknown>

/** A registered component in the top bar. Its props are `passProps`, and the id of the screen as `componentId`. */
export interface BarComponent {
  name: string
  passProps?: Props
}

export interface BarButton {
  id: string
  component: BarComponent
}

type FontOptions = Pick<TextStyle, 'color' | 'fontFamily' | 'fontSize' | 'fontWeight'>

interface BorderOptions {
  color?: string
  /** A hairline unless it is set. 0 removes the border. */
  width?: number
}

/** A text that can be translated. `defaultMessage` is shown until the app has set `words.textOf`. */
export interface ShellMessage {
  id: string
  defaultMessage: string
}

/** With a component, the text isn't visible, but screen readers still use it as the name of the screen. */
export interface TitleOptions extends FontOptions {
  text?: string | ShellMessage
  component?: BarComponent
}

/** How one tab looks in the tab bar. */
export interface TabOptions extends FontOptions {
  text?: string
  icon?: ImageSourcePropType
  selectedIcon?: ImageSourcePropType
  /** Move the icon away from each side. */
  iconInsets?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>
  selectedColor?: string
  testID?: string
  /** A small dot on the icon, for example for unread messages. The label is for screen readers. */
  dot?: { visible?: boolean; color?: string; size?: number; label?: string }
  /** What the hardware back button does on the tab's first screen: leave the app, or return to the previous tab. */
  hardwareBack?: 'exit' | 'previous'
}

export interface Options {
  /** The background of the status bar on screens without a top bar. */
  statusBar?: { background?: string }
  /** The bar above a screen on a stack. */
  topBar?: {
    visible?: boolean
    background?: string
    border?: BorderOptions
    title?: TitleOptions
    backButton?: { color?: string }
    leftButtons?: BarButton[]
    rightButtons?: BarButton[]
  }
  /** The background of a screen. It is "transparent" for overlays that leave the app visible. */
  layout?: { background?: string }
  /** Set on the stack of a tab. */
  bottomTab?: TabOptions
  /** The tab bar. */
  bottomTabs?: {
    /** Set on a screen: false hides the tab bar while that screen is on top. */
    visible?: boolean
    background?: string
    border?: BorderOptions
    /** Of its upper corners. */
    radius?: number
    /** Its `boxShadow`. */
    shadow?: string
    /** When the screens of the other tabs are mounted: once their tab is selected, or earlier, while the app is idle. */
    attach?: 'onSwitchToTab' | 'afterInitialTab'
    /** Selects the tab whose stack has this id, at the moment when the option is set. */
    currentTabId?: string
  }
  sideMenu?: {
    left?: {
      /** Opens or closes the menu, at the moment when the option is set. */
      visible?: boolean
      width?: number
    }
    /** Whether a swipe from the left edge opens the menu. */
    openGesture?: 'none' | 'edge'
  }
  modal?: {
    /**
     * The modal slides in from the side instead of from below. A swipe from the edge closes it, on phones that have this gesture.
     */
    fromSide?: boolean
  }
  overlay?: {
    /** Whether the overlay receives all touches, even where it is empty. */
    interceptTouches?: boolean
  }
  /** Whether a swipe from the edge closes a screen on a stack, on phones that have this gesture. */
  popGesture?: boolean
  /** The shell's own texts, in the user's language. */
  words?: {
    back?: string
    closeMenu?: string
    tryAgain?: string
    notLoaded?: string
    /** Translates titles that are messages. */
    textOf?: (message: ShellMessage) => string
  }
}

// Layout nodes: how the app says what to show. The app chooses the ids, by which it can refer to what is shown.

export interface ComponentNode {
  component: { id?: string; name: string; passProps?: Props; options?: Options }
}
export interface StackNode {
  stack: { id?: string; children: ComponentNode[]; options?: Options }
}
export interface BottomTabsNode {
  bottomTabs: { id?: string; children: (StackNode | ComponentNode)[]; options?: Options }
}
export interface SideMenuNode {
  sideMenu: { id?: string; left: ComponentNode; center: BottomTabsNode | StackNode; options?: Options }
}
export type LayoutNode = ComponentNode | StackNode | BottomTabsNode | SideMenuNode

/** The props that every registered component gets in addition to its own. */
export interface ScreenProps {
  componentId: string
}

/** The component of a screen, with its initial options. */
export type Screen<OwnProps = any> = ComponentType<OwnProps> & { options?: Options }

export interface ShellEvents {
  /** A component has become visible, for the first time or again. */
  appeared: { componentId: string; componentName: string }
  disappeared: { componentId: string; componentName: string }
  /** Sent for each component of the modal, however it was closed. `key` distinguishes components with the same id. */
  modalDismissed: { componentId: string; key: string }
  /**
   * Sent for each component of the root and its modals before they are unmounted without being closed by anybody: because a
   * new root replaces them, or because Android replaces the app's window, in which the root is then mounted again.
   */
  replaced: { componentId: string; key: string }
}
