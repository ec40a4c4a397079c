import { controlRole } from '@zelto/platform/controlRole'
import { platformName } from '@zelto/platform/name'
import { type ReactNode, type Ref } from 'react'
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native'
import { pressKeyHandlers } from './pressKeyHandlers'
import { useStrayPressGuard } from './useStrayPressGuard'

export interface PressState {
  /** Whether the pointer is over the element. Always false on phones. */
  hovered: boolean
  pressed: boolean
}

/**
 * Tell screen readers the state of the element by `aria-checked`, `aria-selected` and so on. Browsers ignore React Native's
 * `accessibilityState`, so it is left out here.
 */
export interface PressTargetProps extends Omit<
  PressableProps,
  'accessibilityState' | 'children' | 'disabled' | 'style'
> {
  disabled?: boolean
  /** For a button that stays pressed until it is pressed again. */
  'aria-pressed'?: boolean
  /** The opacity while the element is pressed, from 0 to 1. */
  pressedOpacity?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode | ((state: PressState) => ReactNode)
  ref?: Ref<View>
}

/** Phones have no `aria-pressed`, so a button that stays pressed is a selected one there. */
const pressedState = (isPressed: boolean | undefined) => {
  if (platformName === 'web') return { 'aria-pressed': isPressed }
  return isPressed === undefined ? undefined : { 'aria-selected': isPressed }
}

/**
 * Everything in the app that can be pressed, by a finger, a pointer, a key or a screen reader, is made of this component.
 * By default it is a button without any look.
 */
export const PressTarget = ({
  accessibilityRole = 'button',
  pressedOpacity = 1,
  'aria-pressed': isPressed,
  tabIndex,
  style,
  children,
  ...pressable
}: PressTargetProps) => {
  // Of the two properties for a role, `role` wins in React Native.
  const { role = accessibilityRole, onPress, disabled } = pressable
  const guardedPress = useStrayPressGuard(onPress)
  return (
    <Pressable
      accessibilityRole={controlRole(accessibilityRole)}
      {...pressKeyHandlers({ role, onPress, disabled })}
      {...pressedState(isPressed)}
      {...pressable}
      onPress={guardedPress}
      // With a `tabIndex` of -1, people who use Android by a keyboard or a switch couldn't press the element at all.
      tabIndex={platformName === 'web' ? tabIndex : undefined}
      style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
    >
      {typeof children === 'function'
        ? ({ pressed, hovered = false }: { pressed: boolean; hovered?: boolean }) =>
            children({ pressed, hovered })
        : children}
    </Pressable>
  )
}
