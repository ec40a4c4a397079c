import type { ComponentType } from 'react'
import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native'

export type Props = Record<string, unknown>

/** A registered component in a bar. It gets `passProps` unchanged, and the id of the screen as `componentId`. */
export interface BarComponent {
  name: string
  passProps?: Props
}

export interface BarButton {
  id: string
  /** Shown as it is. A press sends `buttonPressed` for the screen. */
  text?: string
  component?: BarComponent
}

type FontOptions = Pick<TextStyle, 'color' | 'fontFamily' | 'fontSize' | 'fontWeight'>

interface BorderOptions {
  color?: string
  /** 0 removes the border. */
  width?: number
}

/** A text that can be translated. `defaultMessage` is shown until `words.textOf` is set. */
export interface ShellMessage {
  id: string
  defaultMessage: string
}

export interface Options {
  /** The background of the status bar on screens without a top bar. */
  statusBar?: { background?: string }
  topBar?: {
    visible?: boolean
    background?: string
    border?: BorderOptions
    /** A component takes the place of the text. Screen readers still call the screen by a text that is given with it. */
    title?: FontOptions & { text?: string | ShellMessage; component?: BarComponent }
    backButton?: { color?: string }
    leftButtons?: BarButton[]
    rightButtons?: BarButton[]
  }
  /** The background of a screen: "transparent" for overlays, and for modals with `overCurrentContent`. */
  layout?: { background?: string }
  /** Set on the stack of a tab. */
  bottomTab?: FontOptions & {
    text?: string
    icon?: ImageSourcePropType
    selectedIcon?: ImageSourcePropType
    /** Each moves the icon away from that side. */
    iconInsets?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>
    selectedColor?: string
    testID?: string
    /** The label is for screen readers. */
    dot?: { visible?: boolean; color?: string; size?: number; label?: string }
    /** What the hardware back button does on the tab's first screen: leave the app, or return to the previous tab. */
    hardwareBack?: 'exit' | 'previous'
  }
  bottomTabs?: {
    /** The option of the visible screen takes precedence over that of the tabs. */
    visible?: boolean
    background?: string
    border?: BorderOptions
    /**
     * When the screens of other tabs are mounted: when their tab is first selected, or also before that, while the open tab
     * is at rest.
     */
    attach?: 'onSwitchToTab' | 'afterInitialTab'
    /** Selects a tab, by the id of its stack or by its index. Does nothing if the root has no tabs. */
    currentTabId?: string
    currentTabIndex?: number
  }
  sideMenu?: {
    left?: {
      /** Opens or closes the menu. */
      visible?: boolean
      width?: number
    }
    openGesture?: 'none' | 'edge'
  }
  modal?: {
    /**
     * The content below stays visible, but can't be used. Set it in the layout node: static options only apply once the
     * code of the screen is loaded.
     */
    overCurrentContent?: boolean
    /** It slides in from the side instead of from below. */
    fromSide?: boolean
  }
  overlay?: {
    /** Whether the overlay receives all touches, even where it is empty. */
    interceptTouches?: boolean
  }
  /** Whether a swipe from the edge closes the screen, on systems that have this gesture. */
  popGesture?: boolean
  /** Phones show the screen upright, however they are held, and turn again once it is closed. */
  staysUpright?: boolean
  /** The shell's own texts, in the user's language. */
  words?: {
    back?: string
    closeMenu?: string
    tryAgain?: string
    notLoaded?: string
    /** Translates the titles that are messages. */
    textOf?: (message: ShellMessage) => string
  }
}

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
   * Sent for each component of the root and its modals when a new root takes their place, or when a new window draws the
   * root again. Nobody has closed them.
   */
  replaced: { componentId: string; key: string }
  buttonPressed: { componentId: string; buttonId: string }
  /** `componentId` is the id of the tabs. */
  tabSelected: { componentId: string; index: number; previousIndex: number }
}
