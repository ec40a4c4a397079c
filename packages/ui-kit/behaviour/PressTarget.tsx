import { controlRole } from '@zelto/platform/controlRole'
import { platformName } from '@zelto/platform/name'
import { type ReactNode, type Ref } from 'react'
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native'

export interface PressState {
  /** A pointer is over it: only in a browser. */
  hovered: boolean
  pressed: boolean
}

/** Its states are told by `aria-checked`, `aria-selected` and so on: browsers ignore `accessibilityState`. */
export interface PressTargetProps extends Omit<
  PressableProps,
  'accessibilityState' | 'children' | 'disabled' | 'style'
> {
  disabled?: boolean
  /** Of a button that stays pressed. */
  'aria-pressed'?: boolean
  /** How opaque it is while it is pressed. */
  pressedOpacity?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode | ((state: PressState) => ReactNode)
  ref?: Ref<View>
}

interface KeyEvent extends GestureResponderEvent {
  key: string
  preventDefault: () => void
}

/** Browsers let the space key press only buttons, and let no key follow a link without an address: Enter has to. */
const missingKey = ({
  role,
  onPress,
  disabled,
}: Pick<PressableProps, 'onPress' | 'disabled'> & { role: string }) =>
  platformName === 'web' && !disabled && role !== 'button'
    ? {
        onKeyDown: (event: KeyEvent) => {
          if (event.key !== (role === 'link' ? 'Enter' : ' ')) return
          event.preventDefault()
          onPress?.(event)
        },
      }
    : undefined

/** Phones don't know buttons that stay pressed: there they are selected. */
const pressedState = (isPressed?: boolean) =>
  platformName === 'web'
    ? { 'aria-pressed': isPressed }
    : isPressed !== undefined && { 'aria-selected': isPressed }

/** Whatever is pressed, by a finger, a pointer, a key or a screen reader. It has no look of its own. */
export const PressTarget = ({
  accessibilityRole = 'button',
  pressedOpacity = 1,
  'aria-pressed': isPressed,
  tabIndex,
  style,
  children,
  ...target
}: PressTargetProps) => (
  <Pressable
    accessibilityRole={controlRole(accessibilityRole)}
    {...missingKey({ role: accessibilityRole, ...target })}
    {...pressedState(isPressed)}
    {...target}
    // On Android a keyboard or a switch can't press what has the `tabIndex` -1.
    tabIndex={platformName === 'web' ? tabIndex : undefined}
    style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
  >
    {typeof children === 'function'
      ? ({ pressed, hovered = false }: { pressed: boolean; hovered?: boolean }) =>
          children({ pressed, hovered })
      : children}
  </Pressable>
)
