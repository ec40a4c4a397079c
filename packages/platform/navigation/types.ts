import type { ComponentType } from 'react'
import type { ImageSourcePropType, TextStyle, ViewStyle } from 'react-native'

export type Props = Record<string, unknown>

/** A registered component that stands in a bar. Its properties come to it unchanged, with the id of the screen. */
export interface BarComponent {
  name: string
  passProps?: Props
}

export interface BarButton {
  id: string
  /** Shown as it is; a press is an event of the screen. */
  text?: string
  component?: BarComponent
}

type FontOptions = Pick<TextStyle, 'color' | 'fontFamily' | 'fontSize' | 'fontWeight'>

interface BorderOptions {
  color?: string
  /** 0 takes the line away. */
  width?: number
}

/** A text in every language of the app. Its English wording shows until `words.textOf` can translate it. */
export interface ShellMessage {
  id: string
  defaultMessage: string
}

export interface Options {
  /** The ground behind the clock and the battery, where no top bar covers it. */
  statusBar?: { background?: string }
  topBar?: {
    visible?: boolean
    background?: string
    border?: BorderOptions
    /** A component takes the place of the text. */
    title?: FontOptions & { text?: string | ShellMessage; component?: BarComponent }
    backButton?: { color?: string }
    leftButtons?: BarButton[]
    rightButtons?: BarButton[]
  }
  /** The ground of a screen; "transparent" for overlays, and for modals over the current content. */
  layout?: { background?: string }
  /** Given to a tab's stack. */
  bottomTab?: FontOptions & {
    text?: string
    icon?: ImageSourcePropType
    selectedIcon?: ImageSourcePropType
    /** Move the icon away from that side. */
    iconInsets?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>
    selectedColor?: string
    testID?: string
    dot?: { visible?: boolean; color?: string; size?: number }
    /** Where the hardware button leads from the tab's first screen: out of the app, or to the tab chosen before. */
    hardwareBack?: 'exit' | 'previous'
  }
  bottomTabs?: {
    /** Asked of the screen on show first, then of the tabs. */
    visible?: boolean
    background?: string
    border?: BorderOptions
    /** When the screens of the other tabs are made: at the first choice of their tab, or right after the first tab. */
    attach?: 'onSwitchToTab' | 'afterInitialTab'
    /** Chooses a tab, by the id of its stack or by its place. Does nothing in a root without tabs. */
    currentTabId?: string
    currentTabIndex?: number
  }
  sideMenu?: {
    left?: {
      /** Opens or closes the panel. */
      visible?: boolean
      width?: number
    }
    openGesture?: 'none' | 'edge'
  }
  modal?: {
    /** What lies below stays in sight, though out of reach. Given with the node, it holds from the first moment. */
    overCurrentContent?: boolean
  }
  overlay?: {
    /** Whether the overlay takes every touch, also where it draws nothing. */
    interceptTouches?: boolean
  }
  /** Whether a swipe from the edge closes the screen, where the system has that gesture. */
  popGesture?: boolean
  /** The shell's own words, in the person's language. */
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

/** What every registered component is given besides its own properties. */
export interface ScreenProps {
  componentId: string
}

/** The component of a screen, with the options that hold until the screen changes them. */
export type Screen = ComponentType<any> & { options?: Options }

export interface ShellEvents {
  /** A component has come into view: at first and at each return to it. */
  appeared: { componentId: string; componentName: string }
  disappeared: { componentId: string; componentName: string }
  /** Once for each component of the modal, whatever closed it. `key` tells two with the same id apart. */
  modalDismissed: { componentId: string; key: string }
  buttonPressed: { componentId: string; buttonId: string }
  /** `componentId` is the id of the tabs. */
  tabSelected: { componentId: string; index: number; previousIndex: number }
}
