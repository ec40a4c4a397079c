import { type ComponentType, type ReactNode } from 'react'
import { type StyleProp, type ViewStyle } from 'react-native'

/** The window that a website gives to all pages that need one. */
export type PortalModal = ComponentType<{
  isOpen: boolean
  requestCloseFn: () => void
  style?: StyleProp<ViewStyle>
  /** What screen readers call the window. */
  accessibilityLabel?: string
  children?: ReactNode
}>
